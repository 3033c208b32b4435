import { onLoose } from './forms/drag.ts';
import { touched } from './forms/gestures.ts';
import { CarLevel } from './sets/car.ts';

/** The car can't get to the sign, so the sign gets to the car. */
export class velto_kfw_level89 extends CarLevel {
  protected override readonly brakes = false;
  private held!: () => boolean;

  override onLoad(): void {
    super.onLoad();
    this.held = touched(this.guidepostNode);
    onLoose(this.guidepostNode, { x: [-370, 370] });
  }

  protected arrived(): boolean {
    const [car, sign] = [this.carNode, this.guidepostNode];
    return !this.held() && Math.abs(sign.x - car.x) < 90 && Math.abs(sign.y - car.y) < 30;
  }
  protected crashed(): boolean {
    return this.carNode.x > this.stoneNode.x - 200;
  }
}
