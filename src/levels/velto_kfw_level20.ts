import { moveByX } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { DragLevel } from './forms/drag.ts';
import { draggable, level, thing } from './forms/scene.ts';

export class velto_kfw_level20 extends DragLevel {
  dogNode = node('btn2');
  protected override readonly released = false;

  protected right(): boolean {
    return Math.abs(this.dogNode.x) > common.screenWidth / 2 + 50;
  }

  /** The rest of it follows. */
  protected override solve(): void {
    this.dogNode.run(moveByX(0.2, this.dogNode.x < 0 ? -200 : 200));
    super.solve();
  }
}

export default level(
  velto_kfw_level20,
  {
    ask: '快把小狗藏起来，谁也看不见！',
    hint: '屋里都不安全，往外想。',
    answer: '把小狗拖出屏幕外面，这下谁也看不见了。',
    praise: '小狗：喂？外面有吃的吗？',
  },
  [
    thing('btn1', [190, 230], 'tent', 290),
    thing('btn3', [180, -270], 'basket', 280),
    thing('btn2', [-110, -20], 'dog', 290, draggable),
  ],
);
