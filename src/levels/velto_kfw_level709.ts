import { fadeIn, moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { carry, meets, within } from './forms/carry.ts';
import { CounterLevel } from './forms/numbers.ts';

/** Rubbed with a pencil, the paper shows what lies under it. */
export class velto_kfw_level709 extends CounterLevel {
  pencil = node();
  sheet = node();
  paper = node('rubbing');
  protected readonly answer = 9;

  override onLoad(): void {
    super.onLoad();
    const { pencil, sheet, paper } = this;
    const home = pencil.position;
    carry(this, pencil, {
      step: within(-400, 450),
      moved: () => {
        if (meets(pencil, sheet, 0.5)) paper.opacity += 4;
        return this.isEnd;
      },
      lifted: (tap) => {
        if (this.isEnd) return;
        this.clickMusic();
        if (tap) this.playWrongAction(this.node, pencil.position);
        pencil.run(moveTo(0.2, home.x, home.y));
      },
    });
  }

  protected override closing(done: () => void): void {
    this.paper.run(fadeIn(0.2));
    done();
  }
}
