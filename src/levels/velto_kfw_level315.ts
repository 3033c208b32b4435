import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { carry, onScreen } from './forms/carry.ts';
import { StirredLevel } from './forms/posture.ts';

export class velto_kfw_level315 extends StirredLevel {
  circleNode = node();
  rectangleNode = node();
  protected readonly gesture = 'HANDSTAND';
  protected override readonly wait = 0;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.circleNode);
    this.setUpTouch(this.rectangleNode);
  }

  /** Wherever it is put, it jumps home again. */
  setUpTouch(shape: Node): void {
    const home = shape.position;
    carry(this, shape, {
      step: onScreen,
      slack: 0,
      lifted: () => {
        shape.position = home;
        this.after(0, () => this.onBtn({ target: shape }, 1));
      },
    });
  }
}
