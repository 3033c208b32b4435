import { moveByX, moveTo } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import { use } from '../engine/scene-data.ts';
import { isOn } from '../engine/seen.ts';
import { DragLevel } from './forms/drag.ts';
import { velto_kfw_TouchDragger } from './forms/dragger.ts';
import { meadow } from './forms/places.ts';
import { watchPosture } from './forms/posture.ts';
import { level, thing } from './forms/scene.ts';

export class velto_kfw_level20 extends DragLevel {
  dog = part(velto_kfw_TouchDragger, 'btn2');
  protected override readonly released = false;
  private readonly hides = [node('btn1'), node('btn3')];
  private home: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.home = this.dog.node.position;
    watchPosture(this, 'ADOWN', 0.3, () => {
      if (this.free) this.solve();
    });
  }

  /** Of tent and basket it peeps out. */
  protected override look(): void {
    super.look();
    const { node: dog } = this.dog;
    if (!this.free || this.held || !this.hides.some((hide) => isOn(dog, hide))) return;
    this.miss();
    dog.run(moveTo(0.3, this.home.x, this.home.y));
  }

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
    hint: '帐篷和篮子都藏不住，往外想。',
    answer: '把小狗一直拖到屏幕外面，这下谁也看不见了。',
    praise: '小狗：喂？外面有吃的吗？',
  },
  [
    meadow(130),
    thing('btn1', [190, 230], 'tent', 290),
    thing('btn3', [180, -270], 'basket', 280),
    thing('btn2', [-110, -20], 'dog', 290, { parts: [use(velto_kfw_TouchDragger, { free: true })], z: 1 }),
  ],
);
