/*
 * Prepares a basketball scene in which the pole is knocked down before the throw. The hoop exists
 * as three nodes, upright, leaning and fallen, of which the first is visible at the start.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level192 } from '../../../../levels/velto_kfw_level192.ts';

/**
 * The ellipse sits at y 42, on the wide edge of the net, and forms the rim.
 */
const hoop = (i: number, at: readonly [number, number], turn: number): NodeData =>
  thing(
    `hoop${i}`,
    at,
    {
      draw: 'layers',
      layers: [
        {
          look: {
            draw: 'polygon',
            fill: '#4aa8ff',
            points: [
              [-80, 42],
              [80, 42],
              [52, -64],
              [-52, -64],
            ],
          },
          size: [176, 140],
        },
        { look: { draw: 'circle', fill: '#1f5f9e' }, size: [170, 42], at: [0, 42] },
      ],
    },
    [176, 140],
    { rotation: turn },
  );
/** The pole falls to the ground, beside where its node comes to lie. */
const ASIDE = 62;

/**
 * The pole's anchor lies outside its picture: 0.5 + 62 / 28 puts the pivot 62 to the right, so the
 * pole still stands at x 245 but swings around x 307. One invisible area covers pole and hoop and
 * takes the taps for both.
 */
export default level(
  velto_kfw_level192,
  {
    ask: '把他手里的球，\n投进蓝色的筐里！',
    hint: '筐太高，就让它低头。',
    answer: '先点杆子两下，把它敲倒，再点人投球，球就滚进筐了。',
    praise: '投篮不行，拆迁可以。',
  },
  [
    thing('ground', [0, -564], { draw: 'box', radius: 4, fill: '#e0a872' }, [1120, 688]),
    thing('ballTree', [245 + ASIDE, -55], { draw: 'box', radius: 6, fill: '#8d84a0' }, [28, 330], {
      anchor: [0.5 + ASIDE / 28, 0.5],
    }),
    hoop(1, [245, 160], 0),
    hidden(hoop(2, [225, 150], -25)),
    hidden(thing('ball', [-170, 20], 'basketball', 76)),
    hidden(hoop(3, [265, -150], -90)),
    { name: 'clickArea', at: [245, 0], size: [200, 450], click: tap('clickAreaClick') },
    thing(
      'man',
      [-230, -65],
      { draw: 'layers', layers: [{ look: 'man-bouncing-ball', size: [310, 310], flip: true }] },
      310,
      { click: tap('manClick') },
    ),
    hidden(thing('man2', [-230, -65], 'man-running-facing-right', 310)),
  ],
  { tick: [0, 200] },
);
