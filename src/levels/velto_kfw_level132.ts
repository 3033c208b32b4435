import { call, fadeIn, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { ClassicCounter } from './forms/numbers.ts';

/** The answer is seen in place of the keys. */
export class velto_kfw_level132 extends ClassicCounter {
  img1 = node();
  img2 = node();
  controls = ['okBtn', 'clearBtn', 'addBtn', 'minusBtn', 'countBox'].map(node);
  answer = 7;

  protected override solve(): void {
    this.only1 = false;
    for (const control of this.controls) control.active = false;
    this.img1.active = false;
    this.img2.active = true;
    this.img2.run(
      sequence(
        fadeIn(0.3),
        call(() => this.playRightAction()),
      ),
    );
  }
}
