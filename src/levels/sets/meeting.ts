// A word finds its place in the picture.

import { call, moveTo, sequence } from '../../engine/actions.ts';
import { Label } from '../../engine/label.ts';
import { MeetLevel } from '../forms/carry.ts';

/** A word is missing in the question; it stands somewhere else. */
export abstract class MeetingLevel extends MeetLevel {
  protected override right(): void {
    const { x, y } = this.mountainNode;
    const word = this.sunNode.child(0)?.get(Label);
    if (word) word.look = { ...word.look, color: '#623b0d' };
    this.sunNode.run(
      sequence(
        moveTo(0.3, x, y),
        call(() => {
          // The line of the gap would read as a stroke.
          this.mountainNode.active = false;
          this.playRightAction();
        }),
      ),
    );
  }
}
