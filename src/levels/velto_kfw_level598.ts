import { repeatForever, scaleTo } from '../engine/actions.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { touched } from './forms/gestures.ts';

/** The lamp that was on a moment ago is still warm: a resting finger feels it. */
export class velto_kfw_level598 extends DropLevel {
  bulbSpriteFrame = 'light-bulb';
  timer1 = 0;
  protected override readonly rightId = 2;
  protected override readonly raise = false;
  private warmed = () => false;
  protected override readonly movers = 0;

  override onLoad(): void {
    super.onLoad();
    this.warmed = touched(this.bagArray[1]);
  }

  protected override tick(dt: number): void {
    if (this.isEnd) return;
    this.timer1 = this.warmed() ? this.timer1 + dt : 0;
    if (this.timer1 >= 1.5) this.autoSolve();
  }

  protected override released({ item }: Release): void {
    this.onBtn({ target: item }, 2);
  }

  protected override autoSolve(): void {
    const [, bulb] = this.bagArray;
    const glow = bulb.child(0) as Node;
    this.isFinsh = true;
    this.relook(bulb, this.bulbSpriteFrame);
    glow.active = true;
    glow.run(repeatForever(scaleTo(0.3, 0.9), scaleTo(0.3, 1)));
    this.onBtn({ target: bulb }, 2);
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target);
  }
}
