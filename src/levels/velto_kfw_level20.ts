import { moveByX } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import { use } from '../engine/scene-data.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { DragLevel } from './forms/drag.ts';
import { level, thing } from './forms/scene.ts';

export class velto_kfw_level20 extends DragLevel {
  dog = part(velto_kfw_TouchDragger, 'btn2');
  protected override readonly released = false;

  protected right(): boolean {
    return this.dog.left;
  }

  /** The rest of it follows. */
  protected override solve(): void {
    const { node } = this.dog;
    node.run(moveByX(0.3, node.x < 0 ? -400 : 400));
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
    thing('btn2', [-110, -20], 'dog', 290, { parts: [use(velto_kfw_TouchDragger, { free: true })], z: 1 }),
  ],
);
