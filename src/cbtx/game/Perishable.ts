import { pType } from './define/GameDefine.ts';
import { Obstacle } from './Obstacle.ts';
import type { Outlook } from './Outlook.ts';

/** Seconds in which it burns down or melts. */
const GOING = 0.7;

/** Shuts a pipe until lava or an explosion does away with it. */
export abstract class Perishable extends Obstacle {
  override meet(kind: pType): void {
    if (kind === pType.火) this.go();
  }

  override blast(): void {
    this.go();
  }

  override canGo(outlook: Outlook): boolean {
    return this.goes || outlook.reaches(pType.火, this.node) || outlook.blasts(this.node);
  }

  protected go(): void {
    if (this.goes || !this.isOpen) return;
    this.goes = true;
    this.begin(GOING);
    this.after(GOING, () => {
      this.goes = false;
      this.isOpen = false;
      this.end();
    });
  }

  protected abstract begin(seconds: number): void;
  protected abstract end(): void;
}
