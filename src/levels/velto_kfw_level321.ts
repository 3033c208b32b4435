import type { Node } from '../engine/node.ts';
import { ChoiceLevel } from './forms/auto.ts';
import { answers, optionLevel } from './forms/scene.ts';

export class velto_kfw_level321 extends ChoiceLevel {
  protected override right(target?: Node): void {
    // The cards are low: the tick stands on the answer's right half, over the cards around it.
    Object.assign(this.rightNode, { anchorX: 0.1, anchorY: -0.2 });
    if (target) target.siblingIndex = 999;
    this.playRightAction(target);
  }
}

export default optionLevel(
  velto_kfw_level321,
  {
    ask: '哪个乖乖最辛苦？',
    hint: '五个字，真的一样吗？',
    answer: '第三个是“乘”，天天驮着人，能不辛苦吗？',
    praise: '“乘”：终于有人看见我多扛了两笔。',
  },
  answers(
    1,
    [
      ['item1', '乖', 1],
      ['item2', '乖', 1],
      ['item3', '乘', 2],
      ['item4', '乖', 1],
      ['item5', '乖', 1],
    ],
    -20,
    { size: [260, 130] },
  ),
);
