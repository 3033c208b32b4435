import { call, moveTo, rotateTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, meets, onScreen } from './forms/carry.ts';

export class velto_kfw_level310 extends AutoLevel {
  eggNode = node();
  eggOpenNode = node();
  brickNode = node();
  isRuning = false;
  protected override readonly pause = 1.1;

  override onLoad(): void {
    super.onLoad();
    const { brickNode } = this;
    const home = brickNode.position;
    carry(this, brickNode, {
      step: onScreen,
      moved: (finger) => {
        this.isFinsh = meets(brickNode, this.eggNode, 1.4);
        if (!this.isFinsh) {
          this.isRuning = true;
          brickNode.rotation = 30;
        } else if (this.isRuning && this.aimed(finger)) this.onBtn({ target: this.eggOpenNode }, 2);
        return this.isEnd;
      },
      lifted: () => {
        this.isRuning = false;
        if (this.isEnd) return;
        brickNode.position = home;
        brickNode.rotation = 0;
      },
    });
  }

  /** The finger itself is at the egg too. */
  private aimed(finger: Point): boolean {
    const { x, y } = this.eggNode.toLocal(finger);
    return Math.abs(x) < 0.7 * this.eggNode.width && Math.abs(y) < 0.7 * this.eggNode.height;
  }

  protected override right(): void {
    this.eggOpenAniamtion();
  }

  eggOpenAniamtion(): void {
    this.brickNode.run(
      sequence(
        moveTo(0.3, 139, 123),
        rotateTo(0.2, 60),
        rotateTo(0.2, 30),
        call(() => {
          this.clickMusic();
          this.eggNode.active = false;
          this.eggOpenNode.active = true;
          this.playRightAction(this.eggOpenNode);
        }),
      ),
    );
  }
}
