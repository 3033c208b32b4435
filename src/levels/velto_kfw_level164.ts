import { call, fadeIn, moveBy, repeat } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import type { Look } from '../engine/look/textures.ts';
import { CarLevel } from './sets/car.ts';

/** Where the water is that sour, rain dissolves stones. */
export class velto_kfw_level164 extends CarLevel {
  cloud = node();
  darkCloudNode = node();
  rainNode = node();
  gravel: Look[] = [];
  rainIndx = 0;
  /** The car has not moved since it was last put back. */
  only7 = true;
  /** It isn't raining. */
  only8 = true;
  /** The stone still stands. */
  only9 = true;

  rainAction(): void {
    if (!this.only1 || !this.only7) return;
    this.only8 = false;
    this.cloud.active = false;
    for (const one of [this.darkCloudNode, this.rainNode]) {
      one.active = true;
      one.opacity = 1;
      one.run(fadeIn(0.3));
    }
    this.rainNode.run(
      repeat(
        5,
        moveBy(0.4, 0, -400),
        call(() => this.gravelAction()),
      ),
    );
  }

  gravelAction(): void {
    const [rain, stone] = [this.rainNode, this.stoneNode];
    rain.position = { x: this.darkCloudNode.x, y: this.darkCloudNode.y - 20 };
    stone.scale = 0.9;
    this.rainIndx++;
    if (this.rainIndx < 5) {
      this.relook(stone, this.gravel[this.rainIndx - 1]);
      return;
    }
    stone.active = false;
    rain.active = false;
    this.only9 = false;
    this.only8 = true;
  }

  protected override roll(): void {
    const { x } = this.carNode;
    super.roll();
    if (this.carNode.x !== x) this.only7 = false;
  }
  override init(): void {
    super.init();
    this.only7 = true;
  }

  protected override get mayStart(): boolean {
    return super.mayStart && this.only8;
  }
  protected arrived(): boolean {
    return this.atStop;
  }
  protected crashed(): boolean {
    return this.only9 && parentBox(this.carNode).touches(parentBox(this.stoneNode));
  }
}
