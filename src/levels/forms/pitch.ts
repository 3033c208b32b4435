import { node } from '../../engine/bindings.ts';
import type { ComponentClass } from '../../engine/component.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import type { PenaltyLevel } from './penalty.ts';
import { GREEN, key, type LevelPrefab, level, tap, thing, type Words, YELLOW } from './scene.ts';

const [WIDE, HIGH] = [470, 230];
const mesh = [
  ...Array.from({ length: 9 }, (_, i) => `M${(i + 1) * 47} 0V${HIGH}`),
  ...Array.from({ length: 4 }, (_, i) => `M0 ${(i + 1) * 46}H${WIDE}`),
].join('');

/** A ball before a goal, a keeper, and three ways to kick. `eyes`: what can be laid over them. */
export function penaltyLevel(type: ComponentClass<PenaltyLevel>, words: Words, eyes?: NodeData): LevelPrefab {
  const keeper = thing('keeper', [0, 133], { draw: 'box' }, [180, 210]);
  const items = ['ball', 'goal', ...(eyes ? [eyes.name] : []), 'keeper'];
  return level(
    type,
    words,
    [
      thing('grass', [0, -180], { draw: 'box', fill: GREEN, radius: 8 }, [1400, 420]),
      thing('net', [0, 160], { draw: 'path', view: [WIDE, HIGH], d: mesh, fill: null, stroke: '#c3ccd2', line: 3 }, [
        WIDE,
        HIGH,
      ]),
      thing(
        'goal',
        [0, 160],
        { draw: 'path', view: [WIDE, HIGH], d: `M8 ${HIGH}V8H${WIDE - 8}V${HIGH}`, fill: null, line: 14 },
        [WIDE, HIGH],
      ),
      keeper,
      ...(eyes ? [eyes] : []),
      thing('ball', [0, -160], 'soccer-ball', 90),
      ...['向左踢', '向中踢', '向右踢'].map((kick, i) =>
        key(`item${i + 3}`, [(i - 1) * 230, -325], kick, tap('goBtn', i), [210, 104], YELLOW),
      ),
    ],
    { bind: { bagArray: items.map((name) => node(name)) } },
  );
}
