import { delay, fadeIn, moveTo, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { ClassicCounter } from './forms/numbers.ts';

/** The inner edges belong to the outer frame: 16 and 8, twice. */
export class velto_kfw_level183 extends ClassicCounter {
  lineNode = nodes('line');
  sideNode = nodes('side');
  answer = 48;

  override onLoad(): void {
    this.countLabel.string = '24';
  }

  protected override solve(): void {
    this.trueAnimationAction();
  }

  trueAnimationAction(): void {
    const [rise, tread, ...shown] = this.lineNode;
    const [left, top] = this.sideNode;
    this.only1 = false;
    rise.run(moveTo(1, 348, 216));
    tread.run(moveTo(1, -185, 255));
    left.run(moveTo(1, -340, left.y));
    top.run(moveTo(1, top.x, 255));
    for (const one of shown) {
      one.active = true;
      one.run(sequence(delay(1), fadeIn(0.5)));
    }
    this.after(2, () => this.playRightAction());
  }
}
