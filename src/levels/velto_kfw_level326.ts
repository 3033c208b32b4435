import { delay, fadeIn, fadeTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';

/** With the sun off the screen night falls, and the owl comes out. */
export class velto_kfw_level326 extends AutoLevel {
  meatNode = node('sun');
  tigerNode = node('owl');
  bgNode = node('night');

  override onLoad(): void {
    super.onLoad();
    this.bgNode.width = screen.width;
    this.bgNode.height = screen.height;
    this.setUpTouch(this.meatNode);
  }

  setUpTouch(sun: Node): void {
    carry(this, sun, {
      step: (_, { x }) => ({ x: sun.x + x, y: sun.y }),
      moved: () => {
        this.isFinsh = Math.abs(sun.x) + sun.width / 2 >= screen.width / 2;
        return false;
      },
      lifted: () => {
        if (this.isFinsh) this.fall();
        else this.onBtn({ target: sun }, 1);
      },
    });
  }

  private fall(): void {
    this.meatNode.active = false;
    this.bgNode.run(fadeTo(0.3, 150));
    this.tigerNode.run(sequence(delay(0.3), fadeIn(0.2)));
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.fall();
    this.onBtn({ target: this.tigerNode }, 2);
  }
  protected override right(target?: Node): void {
    this.playRightAction(target);
  }
}
