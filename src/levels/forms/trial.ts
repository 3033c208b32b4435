// A try that fails ends in one cross, and then all begins again.

import { maybe } from '../../engine/bindings.ts';
import type { Node } from '../../engine/node.ts';
import { screen } from '../../engine/screen.ts';
import { DropLevel } from './drop.ts';

/** A try that fails ends in one cross, and then all begins again; a cloud may drift over it. */
export abstract class TrialLevel extends DropLevel {
  cloud = maybe();
  /** The cross of a lost try is shown. */
  isInit = false;

  protected override get blocked(): boolean {
    return this.isEnd || this.isInit;
  }

  protected override tick(dt: number): void {
    const { cloud } = this;
    if (this.isEnd || !cloud) return;
    cloud.x += 30 * dt;
    const edge = (screen.width + cloud.width) / 2;
    if (cloud.x >= edge) cloud.x = -edge;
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
