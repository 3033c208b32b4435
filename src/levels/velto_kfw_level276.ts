import { call, moveBy, moveTo, repeat } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import { TouchLevel } from './forms/touch.ts';

/** One of the flock doesn't care for grass. */
export class velto_kfw_level276 extends TouchLevel {
  sheepRoot = node();
  targetSheep = node();
  targetNode1 = node('target1');
  /** The same one, its mouth watering. */
  waterSheep = node();
  wolf = node();
  pork = node();
  items = [node('grass1'), node('grass2'), node('rock'), node('pork')];
  protected override readonly guarded = false;
  protected override readonly pause = 0.5;
  /** The meat lies over it. */
  isEating = false;

  override onLoad(): void {
    this.decoys(...this.sheepRoot.children);
    for (const item of this.items) {
      const home = item.position;
      const moved = () => {
        if (item !== this.pork) return;
        this.isEating = worldBox(item).touches(worldBox(this.targetNode1));
        this.targetSheep.active = !this.isEating;
        this.waterSheep.active = this.isEating;
      };
      const dropped = () => {
        if (this.isEating) {
          this.unmask();
          return;
        }
        this.after(0.1, () => {
          if (this.only1) this.onBtn(item);
        });
        item.run(moveTo(0.3, home.x, home.y));
      };
      this.follow(item, { moved, dropped });
    }
  }

  private unmask(): void {
    this.only1 = false;
    this.pork.destroy();
    this.targetSheep.active = false;
    this.waterSheep.active = false;
    this.wolf.active = true;
    this.wolf.run(
      repeat(
        3,
        moveBy(0.15, 0, 50),
        moveBy(0.15, 0, -50),
        call(() => this.playBtnSound()),
      ),
    );
    this.after(1, () => this.playRightAction());
  }
}
