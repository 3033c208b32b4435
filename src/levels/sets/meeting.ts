// A word finds its place in the picture.

import { call, moveTo, sequence } from '../../engine/actions.ts';
import { MeetLevel } from '../forms/carry.ts';

/** A word is missing in the question; it stands somewhere else. */
export abstract class MeetingLevel extends MeetLevel {
  protected override right(): void {
    const { x, y } = this.mountainNode;
    this.sunNode.run(
      sequence(
        moveTo(0.3, x, y),
        call(() => this.tickBy({ x, y })),
      ),
    );
  }
}
