import { INK, RED } from '../../engine/look/shapes.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import { group, tap, thing } from './scene.ts';

/** Kitchen scales with a hand of that name. Their top lies 140 px above their middle. */
export const balance = (at: readonly [number, number], hand: string, rotation = 0): NodeData =>
  group(
    'balance',
    at,
    [
      thing('pan', [0, 118], { draw: 'box', fill: '#c9d3da', radius: 16 }, [420, 44]),
      thing('neck', [0, 92], { draw: 'box', fill: '#9aa7b0', radius: 4 }, [70, 30]),
      thing(
        'body',
        [0, -20],
        {
          draw: 'polygon',
          points: [
            [-120, 95],
            [120, 95],
            [180, -95],
            [-180, -95],
          ],
          fill: RED,
        },
        [380, 200],
        { click: tap('playBtnSound') },
      ),
      thing('dial', [0, -15], { draw: 'circle', fill: '#fff' }, 150),
      thing(
        hand,
        [0, -15],
        {
          draw: 'line',
          points: [
            [0, -6],
            [0, 56],
          ],
          line: 9,
        },
        [30, 130],
        { rotation },
      ),
      thing('pin', [0, -15], { draw: 'circle', fill: INK }, 22),
    ],
    { size: [420, 280] },
  );
