/*
 * Stages a shell game with one die and three cups, where lifting a single cup never wins and three
 * fingers must hold all three.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { cross, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level177 } from '../../../../levels/velto_kfw_level177.ts';

/**
 * The cross ignores the cup's height and uses y 29, so wrong2 sits on the table line although cup
 * 2 starts raised at 150.
 */
const cup = (i: number, at: readonly [number, number], rest: Partial<NodeData> = {}): NodeData[] => [
  thing(`btn${i}`, at, 'own/dice-cup', 220, { click: tap('griddleUpAnimation', i), ...rest }),
  cross(`wrong${i}`, [at[0], 29]),
];

export default level(
  velto_kfw_level177,
  {
    ask: '看仔细！骰子在哪个骰盅里？',
    hint: '庄家手快，你手多。',
    answer: '单掀哪个都是空的！三根手指同时按住三个，他就没法换了。',
    praise: '庄家收拾桌子，改行变魔术去了。',
  },
  [
    thing('table', [0, -70], { draw: 'box', fill: '#3f8f6b', radius: 40 }, [710, 300]),
    thing('dice1', [10, -55], 'game-die', 90),
    ...cup(1, [-225, 29]),
    ...cup(2, [50, 150], { rotation: 35 }),
    ...cup(3, [245, 29], { z: 1 }),
  ],
  { tick: [10, -290] },
);
