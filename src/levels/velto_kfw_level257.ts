import { moveBy, rotateTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level257 extends TouchLevel {
  scale = node();
  girl = node();
  dumbbell = node();
  balloon1 = node('balloon1');
  balloon2 = node('balloon2');
  needle = node();
  protected override readonly pause = 2;

  override onLoad(): void {
    this.decoys(this.scale, this.girl, this.dumbbell);
    this.follow(this.balloon1, {
      dropped: (path) => {
        if (path < 10) this.onBtn(this.balloon1);
        if (distance(this.girl, this.balloon1) < this.girl.height / 2) this.lift();
      },
    });
  }

  private lift(): void {
    const [up, down] = [moveBy(0.8, 0, 10), moveBy(0.8, 0, -10)];
    this.only1 = false;
    this.balloon1.active = false;
    this.balloon2.active = true;
    this.needle.run(rotateTo(0.8, -70));
    this.girl.run(sequence(up, down, up, down, up));
    this.after(1.5, () => this.playRightAction());
  }
}
