import { moveTo } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { ClassicTyped } from './forms/typed.ts';

/** A nought is a mouth, and the rest makes the king below it. */
export class velto_kfw_level186 extends ClassicTyped {
  imgNode = nodes('img');
  answers = ['呈'];

  protected override solve(): void {
    this.only1 = false;
    this.animationAction();
    this.after(1, () => this.playRightAction());
  }

  animationAction(): void {
    const [one, plus, mouth, ten] = this.imgNode;
    const { x, y } = mouth;
    ten.rotation = -90;
    one.run(moveTo(0.5, x, y - 95));
    plus.run(moveTo(0.5, x, y - 165));
    ten.run(moveTo(0.5, x, y - 235));
  }
}
