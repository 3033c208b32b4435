import { counterLevel } from './forms/numbers.ts';
import { meadow } from './forms/places.ts';
import { thing } from './forms/scene.ts';
import { CoveredCount } from './sets/cover.ts';

/** The hen sits on the last egg. */
export class velto_kfw_level619 extends CoveredCount {
  answer = 7;
  protected override readonly aside = [0, 200] as const;
  protected override readonly clicks = true;
}

const EGGS = [
  [-265, 10],
  [-190, -75],
  [-95, -110],
  [95, -110],
  [190, -75],
  [265, 10],
  [0, 28],
] as const;

export default counterLevel(
  velto_kfw_level619,
  {
    ask: '有多少个蛋？',
    hint: '母鸡怎么老坐着不动？',
    answer: '把母鸡拖开，底下还有一个，一共 7 个。加到 7，按“确定”。',
    praise: '母鸡：孵个蛋，还要被查户口？',
  },
  [
    meadow(20),
    thing('nest', [0, -40], { draw: 'circle', fill: '#8c6a4f' }, [690, 270]),
    ...EGGS.map((at, i) => thing(`item${i}`, at, 'egg', 96)),
    thing('question', [0, 100], 'own/hen-sitting', 350),
  ],
);
