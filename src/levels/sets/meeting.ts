// A word finds its place in the picture.

import { call, moveTo, sequence } from '../../engine/actions.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { MeetLevel } from '../forms/carry.ts';

/** A word is missing in the question; it stands somewhere else. */
export abstract class MeetingLevel extends MeetLevel {
  /** Whoever taps the word has found it, too. */
  protected override missed(item: Node, home: Point, tap: boolean): void {
    if (tap) this.autoSolve();
    else super.missed(item, home, tap);
  }

  protected override right(): void {
    const { x, y } = this.mountainNode;
    this.sunNode.run(
      sequence(
        moveTo(0.3, x, y),
        call(() => {
          // The line of the gap would read as a stroke.
          this.mountainNode.active = false;
          this.tickBy({ x, y });
        }),
      ),
    );
  }
}
