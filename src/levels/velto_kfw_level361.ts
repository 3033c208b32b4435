import { call, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { PointLevel } from './forms/touch.ts';

export class velto_kfw_level361 extends PointLevel {
  hook1 = node();
  hook2 = node();
  pirate = node();
  protected override readonly pause = 1.5;
  private readonly targetDis = 100;

  override onLoad(): void {
    const home = this.hook1.position;
    this.hook2.active = false;
    this.dragBy(this.hook1, () => {
      if (distance(this.hook1.getWorldPosition(), this.hook2.getWorldPosition()) < this.targetDis) this.fit();
      else this.hook1.run(moveTo(0.1, home.x, home.y));
    });
    this.decoys(this.pirate);
  }

  private fit(): void {
    const { x, y } = this.hook2;
    this.only1 = false;
    this.hook1.run(
      sequence(
        moveTo(0.1, x, y),
        call(() => {
          this.hook2.active = true;
          this.hook1.active = false;
          this.after(0.5, () => this.playRightAction());
        }),
      ),
    );
  }
}
