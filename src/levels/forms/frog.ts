import { call, jumpBy, sequence } from '../../engine/actions.ts';
import { node } from '../../engine/bindings.ts';
import type { Node } from '../../engine/node.ts';
import { AutoLevel } from './auto.ts';

/** A frog that jumps as high as its bar is full, which never clears the tree. */
export abstract class FrogLevel extends AutoLevel {
  holdBtnNode = node('holdBtn');
  energy = node();
  point = node();
  tree = node();
  frog = node();
  /** In px a step, while the button is held and while it isn't. */
  upSpeed = 5;
  downSpeed = 20;
  isHold = false;
  /** The frog is in the air. */
  isRuning = false;
  /** Heights of the pointer: empty, the ends of the first and the second part, full. */
  energyArr = [-170, 63, 137, 175];
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    const { holdBtnNode: button } = this;
    button.on('touch-start', () => {
      if (this.isEnd || this.isRuning) return;
      this.isHold = true;
      this.clickMusic();
    });
    const lift = () => {
      if (this.isEnd || this.isRuning) return;
      this.isHold = false;
      this.leap();
    };
    button.on('touch-end', lift);
    button.on('touch-cancel', lift);
  }

  protected override tick(): void {
    if (this.isEnd) return;
    const [empty, , , full] = this.energyArr;
    const y = this.point.y + (this.isHold ? this.upSpeed : -this.downSpeed);
    this.point.y = Math.min(full, Math.max(empty, y));
  }

  /** Quarters of the tree that a charge is good for, from 1 to 3. */
  protected quarters(charge: number): number {
    return charge;
  }
  protected clears(_quarters: number): boolean {
    return false;
  }

  private leap(): void {
    const [, low, middle] = this.energyArr;
    const { y } = this.point;
    const quarters = this.quarters(y <= low ? 1 : y <= middle ? 2 : 3);
    this.isRuning = true;
    this.frog.run(
      sequence(
        jumpBy(0.2 * quarters, 0, 0, (this.tree.height * quarters) / 4),
        call(() => {
          this.isRuning = false;
          this.isFinsh = this.clears(quarters);
          this.onBtn({ target: this.frog }, this.isFinsh ? this.rightId : 1);
        }),
      ),
    );
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.onBtn({ target: this.frog }, this.rightId);
  }
  protected override right(): void {
    this.tickBy(this.frog, 25, -80);
  }
  protected override wrong(target?: Node): void {
    this.playWrongAction(this.node, target?.position);
  }
}
