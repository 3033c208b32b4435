import { repeatForever, scaleBy } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { onLift } from './forms/gestures.ts';
import { TouchLevel } from './forms/touch.ts';

/** Two years, two candles, two fingers. */
export class velto_kfw_level263 extends TouchLevel {
  btnNode = nodes('candle');
  fireNode = nodes('flame');
  cake = node();
  /** 1 while a finger holds the candle. */
  pressState = [0, 0, 0];
  protected override readonly pause = 2;
  protected override readonly crossRides = false;

  override onLoad(): void {
    this.cake.on('touch-start', () => this.onBtn(this.cake, 5));
    this.btnNode.forEach((candle, i) => {
      candle.on('touch-start', () => {
        if (!this.only1) return;
        this.fireNode[i].active = true;
        this.pressState[i] = 1;
      });
      onLift(candle, () => {
        this.pressState[i] = 0;
        this.onBtn(candle, i);
      });
    });
    this.poll(0.05, () => {
      const held = this.fireNode.filter((_, i) => this.pressState[i]);
      if (!this.only1 || held.length < 2) return;
      if (held.length === 2) this.burn(held);
      else {
        this.pressState = [0, 0, 0];
        this.btnNode.forEach((candle, i) => {
          this.onBtn(candle, i);
        });
      }
    });
  }

  private burn(flames: Node[]): void {
    this.only1 = false;
    for (const flame of flames) flame.run(repeatForever(scaleBy(0.15, 1.2), scaleBy(0.15, 1 / 1.2)));
    this.after(2, () => this.playRightAction());
  }

  override onBtn(at: Node, id?: string | number): void {
    const flame = this.fireNode[Number(id)];
    if (this.only1 && flame) flame.active = false;
    super.onBtn(at, id);
  }
}
