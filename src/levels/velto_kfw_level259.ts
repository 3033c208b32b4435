import { call, moveBy, rotateBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { TouchLevel } from './forms/touch.ts';

/** Somebody must lose his temper first. */
export class velto_kfw_level259 extends TouchLevel {
  smallBoy = node();
  tallBoy = node();
  angryBoy = node();
  bat = node();
  car = node();
  drumstick = node();
  roar = node();
  fallAudio = clip('velto_kfw_jump');

  override onLoad(): void {
    for (const item of [this.tallBoy, this.bat, this.car, this.drumstick]) {
      const home = item.position;
      const dropped = () => {
        if (item === this.tallBoy && distance(item, this.angryBoy) < 150) {
          item.active = false;
          this.angryBoy.active = true;
          return;
        }
        item.position = home;
        this.after(0.1, () => this.onBtn(item));
      };
      this.follow(item, { dropped });
    }
    this.decoys(this.smallBoy);
    this.angryBoy.on('touch-end', () => {
      if (this.only1) this.shout();
    });
  }

  private shout(): void {
    this.only1 = false;
    this.roar.active = true;
    this.roar.run(
      sequence(
        ...[1.3, 1, 1.5].map((scale) => scaleTo(0.12, scale)),
        call(() => {
          this.sound(this.fallAudio);
          this.smallBoy.run(spawn(moveBy(0.3, -500, 200), rotateBy(0.3, -720)));
        }),
      ),
    );
    this.after(2, () => this.playRightAction());
  }
}
