import { node, nodes } from '../engine/bindings.ts';
import { along } from '../engine/grab.ts';
import type { Node } from '../engine/node.ts';
import { within } from './forms/area.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { water } from './forms/places.ts';
import { level, tap, thing } from './forms/scene.ts';

/** Any duck that is above the question will do, whichever of the two went past the other. */
export class velto_kfw_level327 extends AutoLevel {
  titleNode = node();
  duckNode = node();
  others = nodes('item');

  override onLoad(): void {
    super.onLoad();
    for (const one of [this.titleNode, this.duckNode, ...this.others]) this.setUpTouch(one);
  }

  setUpTouch(item: Node): void {
    carry(this, item, { step: along('y', within(-400, 500)) });
  }

  override onBtn(event: Answer, _id: string | number): void {
    this.isFinsh = !!event.target && event.target.y >= this.titleNode.y + 70;
    super.onBtn(event, this.rightId);
  }

  protected override autoSolve(): void {
    this.titleNode.y = this.duckNode.y - 200;
    this.onBtn({ target: this.duckNode }, this.rightId);
  }
  protected override right(target: Node): void {
    this.playRightAction(this.node, { x: target.x + 130, y: target.y - 60 });
  }
}

export default level(
  velto_kfw_level327,
  {
    ask: '点击题目上方的鸭子。',
    hint: '题目自己也会动。',
    answer: '把题目这行字往下拖到鸭子下面，再点最上面那只鸭子。',
    praise: '题目低头，鸭子抬头。',
  },
  [
    water(-260),
    thing('duck', [0, 220], 'own/rubber-duck', 230, { click: tap('onBtn', 2) }),
    ...[-230, 0, 230].map((x, i) =>
      thing(`item${i + 1}`, [x, -310], 'own/rubber-duck', 190, { click: tap('onBtn', 1) }),
    ),
  ],
  { askY: 390 },
);
