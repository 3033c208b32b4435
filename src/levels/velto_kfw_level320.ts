import { counterLevel, NumberLevel } from './forms/numbers.ts';
import { group, thing } from './forms/scene.ts';

export class velto_kfw_level320 extends NumberLevel {
  protected override right(): void {
    const { x, y } = this.box;
    this.playRightAction(this.node, { x: x + 30, y });
  }

  protected override readonly answer = 6;
}

export default counterLevel(
  velto_kfw_level320,
  {
    ask: '老王有5个儿子，每个儿子都有1个姐姐。\n老王一共有几个子女？',
    hint: '姐姐可以是同一个。',
    answer: '6 个。五个儿子共有一个大姐。',
    praise: '老王家的饭桌，你算得比他还清楚。',
  },
  [
    group(
      'content',
      [0, 0],
      [
        thing('father', [0, 260], 'man', 190),
        ...[-260, -130, 0, 130, 260].map((x, i) => thing(`son${i}`, [x, 30], 'boy', 130)),
      ],
    ),
  ],
);
