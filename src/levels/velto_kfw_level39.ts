import { onSwipe } from './forms/gestures.ts';
import { CarLevel } from './sets/car.ts';

/** Whoever drives off to the left comes back from the right, behind the stone. */
export class velto_kfw_level39 extends CarLevel {
  protected override readonly brakes = false;

  override onLoad(): void {
    super.onLoad();
    for (const part of [this.carNode, this.carBtnNode]) {
      onSwipe(
        part,
        (way) => way === 'left' && this.turnBack(),
        () => this.only1 && this.only2,
      );
    }
  }

  private turnBack(): void {
    this.direction = -1;
    this.carNode.scaleX = -1;
    if (this.carBtnNode.active) this.onCarBtn();
  }

  override initCar(): void {
    super.initCar();
    this.carNode.scaleX = 1;
  }

  protected override roll(): void {
    super.roll();
    if (this.carNode.x < -470) this.carNode.x = 470;
  }

  protected arrived(): boolean {
    return this.carNode.x > this.stoneNode.x && this.carNode.x < this.guidepostNode.x;
  }
  protected crashed(): boolean {
    return this.carNode.x > this.stoneNode.x - 200 && this.carNode.x < this.guidepostNode.x;
  }
}
