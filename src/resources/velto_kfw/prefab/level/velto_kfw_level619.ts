/*
 * Asks for the number of eggs in a nest while a hen sits on one of them.
 */
import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level619 } from '../../../../levels/velto_kfw_level619.ts';

/**
 * The last egg is the covered one; the other six lie around the rim.
 */
const EGGS = [
  [-265, 10],
  [-190, -75],
  [-95, -110],
  [95, -110],
  [190, -75],
  [265, 10],
  [0, 28],
] as const;

/**
 * The hen comes after the eggs so that she draws over item6.
 */
export default counterLevel(
  velto_kfw_level619,
  {
    ask: '有多少个蛋？',
    hint: '母鸡怎么老坐着不动？',
    answer: '7 个。把母鸡抱开，屁股底下还有一个。',
    praise: '母鸡：孵个蛋，还要被查户口？',
  },
  [
    thing('nest', [0, -40], { draw: 'circle', fill: '#8c6a4f' }, [690, 270]),
    ...EGGS.map((at, i) => thing(`item${i}`, at, 'egg', 96)),
    thing('question', [0, 100], 'own/hen-sitting', 350),
  ],
);
