import { hide, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { DragLevel } from './forms/drag.ts';
import { velto_kfw_TouchDragger } from './forms/dragger.ts';
import { floor } from './forms/places.ts';
import { draggable, level, thing, word } from './forms/scene.ts';

/** All things go into the box, the question too. */
export class velto_kfw_level45 extends DragLevel {
  boxNode = node();
  itemNode = ['apple', 'plate', 'snail', 'leaf', 'title'].map((name) => node(name));
  btnState: number[] = [];

  protected override answered(): boolean {
    return this.itemNode.every((item) => !item.active);
  }

  protected override look(): void {
    super.look();
    const box = this.boxNode;
    this.itemNode.forEach((item, i) => {
      const [dx, dy] = [Math.abs(item.x - box.x), item.y - box.y];
      if (this.btnState[i] || item.get(velto_kfw_TouchDragger)?.getMoveState()) return;
      if (dx >= 130 || dy <= -40 || dy >= 120) return;
      this.btnState[i] = 1;
      item.run(sequence(spawn(rotateBy(0.5, 360), scaleTo(0.5, 0.01)), hide()));
    });
  }
}

export default level(
  velto_kfw_level45,
  {
    ask: [word('title', '把这里的东西全收进箱子。', draggable)],
    hint: '全部！一个字也别剩。',
    answer: '把苹果、盘子、蜗牛、叶子拖进箱子，最后连题目也拖进去。',
    praise: '收拾得真干净，题目都没了。',
  },
  [
    floor(350),
    thing('box', [0, -230], 'own/box-open', 340),
    thing('apple', [-230, 260], 'red-apple', 150, draggable),
    thing('plate', [220, 270], 'fork-and-knife-with-plate', 170, draggable),
    thing('snail', [-200, 60], 'snail', 150, draggable),
    thing('leaf', [210, 70], 'maple-leaf', 150, draggable),
  ],
);
