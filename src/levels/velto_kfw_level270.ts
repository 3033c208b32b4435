import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level270 extends TouchLevel {
  bar1 = node('bar1');
  bar2 = node('bar2');
  private readonly targetDis = 50;

  override onLoad(): void {
    const home = this.bar1.position;
    const { x, y } = this.bar2;
    const dropped = () => {
      if (distance(this.bar1, { x, y }) >= this.targetDis) {
        this.bar1.run(moveTo(0.3, home.x, home.y));
        return;
      }
      this.only1 = false;
      this.bar1.run(
        sequence(
          moveTo(0.5, x, y),
          delay(0.5),
          call(() => this.playRightAction()),
        ),
      );
    };
    this.follow(this.bar1, { dropped });
  }
}
