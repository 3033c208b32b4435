import { worldBox } from '../engine/boxes.ts';
import type { Look } from '../engine/look/textures.ts';
import { CarLevel } from './sets/car.ts';

/** The boy of that family smashed a vat; his car gets through the same way. */
export class velto_kfw_level159 extends CarLevel {
  stoneImages: Look[] = [];
  clickCount = 0;
  /** The stone still stands. */
  only8 = true;

  btnAction(): void {
    this.playBtnSound();
    if (this.clickCount === 4) return;
    this.clickCount++;
    const stone = this.stoneNode;
    if (this.clickCount === 3) stone.y -= 20;
    if (this.clickCount < 4) {
      this.relook(stone, this.stoneImages[this.clickCount - 1]);
      return;
    }
    stone.active = false;
    this.only8 = false;
  }

  protected override drive(): void {
    this.lookForStone();
    this.roll();
    this.lookForStop();
  }

  protected arrived(): boolean {
    return this.only2 && this.carNode.x > this.guidepostNode.x - 100;
  }
  protected crashed(): boolean {
    return this.only8 && worldBox(this.carBtnNode).touches(worldBox(this.stoneNode));
  }

  protected override knock(): void {
    if (!this.clickCount) this.knockAway();
  }
  protected override resetStone(): void {
    if (!this.clickCount) super.resetStone();
  }
}
