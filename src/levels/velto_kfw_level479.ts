import { call, moveTo, sequence } from '../engine/actions.ts';
import { drinkAndLeave } from './forms/animations.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Nothing has to be brought to the crow. It can be brought itself. */
export class velto_kfw_level479 extends DropLevel {
  protected override readonly rightId = 1;
  protected override readonly ceiling = 350;
  protected override readonly crossRides = true;
  protected override readonly targets = 1;
  protected override readonly wanted = 1;
  protected override readonly tickAt = { x: 100, y: -200 };

  /** A tap on the crow is no answer. */
  protected override released(release: Release): void {
    if (release.i !== 1 || release.hits.length) super.released(release);
    else {
      this.clickMusic();
      this.slideHome(1);
    }
  }

  protected override right(): void {
    this.eggsAnimation();
  }
  eggsAnimation(): void {
    const [crow, water] = [this.bagArray[1], this.bagArray[this.last]];
    crow.run(
      sequence(
        moveTo(0.1, water.x + 200, water.y + crow.height / 2),
        call(() => drinkAndLeave(this, crow, () => this.playRightAction())),
      ),
    );
  }
}
