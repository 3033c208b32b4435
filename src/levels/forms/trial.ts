// A try that fails ends in one cross, and then all begins again.

import type { Node } from '../../engine/node.ts';
import { screen } from '../../engine/screen.ts';
import { DropLevel } from './drop.ts';

export abstract class TrialLevel extends DropLevel {
  /** The cross of a lost try is shown. */
  isInit = false;

  protected override get blocked(): boolean {
    return this.isEnd || this.isInit;
  }

  protected override wrong(target?: Node): void {
    if (this.isInit) return;
    this.isInit = true;
    super.wrong(target);
  }

  override init(): void {
    this.isInit = false;
    this.allHome();
  }
}

/** A cloud drifts by, and comes again from the left. */
export function drift(cloud: Node, dt: number): void {
  cloud.x += 30 * dt;
  const edge = (screen.width + cloud.width) / 2;
  if (cloud.x >= edge) cloud.x = -edge;
}
