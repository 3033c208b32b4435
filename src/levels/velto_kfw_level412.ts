import type { Node } from '../engine/node.ts';
import { onLift } from './forms/gestures.ts';
import { RaceLevel } from './sets/race.ts';

export class velto_kfw_level412 extends RaceLevel {
  /** Slow enough for two fingers to catch them on the way. */
  override duck1Speed = 3;
  private held = new Set<Node>();

  override onLoad(): void {
    super.onLoad();
    for (const duck of this.ducks) this.setUpTouch(duck);
  }

  setUpTouch(duck: Node): void {
    duck.on('touch-start', () => {
      if (this.isStart) this.held.add(duck);
    });
    onLift(duck, () => {
      if (!this.isStart) return;
      this.clickMusic();
      this.held.delete(duck);
    });
  }

  protected override runs(duck: Node): boolean {
    return !this.held.has(duck);
  }
  override init(): void {
    super.init();
    this.held.clear();
  }
}
