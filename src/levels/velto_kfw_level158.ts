import { call, fadeOut, moveTo, sequence } from '../engine/actions.ts';
import { clip, node, part } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import { velto_kfw_TouchDragger } from '../script/velto_kfw_TouchDragger.ts';
import { CarLevel } from './sets/car.ts';

/** Two clouds on one spot make a flash, and that breaks the stone. */
export class velto_kfw_level158 extends CarLevel {
  cloud1 = node();
  cloud2 = part(velto_kfw_TouchDragger, 'cloud2');
  cloudmagic = node();
  magicNode = node();
  stongBroken = node();
  thunderAudio = clip('velto_kfw_thunder');
  /** The clouds have not met. */
  only6 = true;
  /** The car may start. */
  only7 = true;
  protected override readonly brakes = false;

  protected override get mayStart(): boolean {
    return super.mayStart && this.only7;
  }

  override onCarBtn(): void {
    if (!this.mayStart) return;
    super.onCarBtn();
    this.cloud2.stopMove();
  }

  override initCar(): void {
    super.initCar();
    this.cloud2.canMove = true;
  }

  protected override drive(): void {
    this.lookForFlash();
    this.lookForStone();
    this.roll();
    this.lookForStop();
  }

  private lookForFlash(): void {
    if (this.isStart || !this.only6 || !this.only2) return;
    const spot = parentBox(this.cloudmagic);
    if (![this.cloud1, this.cloud2.node].every((cloud) => spot.touches(parentBox(cloud)))) return;
    this.only6 = false;
    this.only7 = false;
    this.cloud2.stopMove();
    this.stongBrokenAinmation();
  }

  stongBrokenAinmation(): void {
    const { x, y } = this.cloudmagic;
    const gone = () => {
      this.sound(this.collideAudio);
      this.cloud1.active = false;
      this.cloud2.node.active = false;
    };
    this.cloud1.run(sequence(moveTo(0.3, x, y), fadeOut(0.3)));
    this.cloud2.node.run(sequence(moveTo(0.3, x, y), fadeOut(0.3), call(gone)));
    this.after(1, () => this.magicNodeShow());
    this.after(1.6, () => this.stongBrokenAction());
    this.after(2.2, () => this.hiddenStongBroken());
  }
  magicNodeShow(): void {
    this.magicNode.active = true;
    this.sound(this.thunderAudio);
  }
  stongBrokenAction(): void {
    this.stoneNode.active = false;
    this.stongBroken.active = true;
  }
  hiddenStongBroken(): void {
    this.stongBroken.active = false;
    this.magicNode.active = false;
    this.only7 = true;
  }

  protected crashed(): boolean {
    return this.only6 && this.carNode.x > this.stoneNode.x - 200;
  }
  protected arrived(): boolean {
    return !this.only6 && this.only2 && this.carNode.x > this.guidepostNode.x - 100;
  }
}
