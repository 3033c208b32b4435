import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { OptionLevel } from './classic.ts';
import { FREE, onLoose, onStill } from './loose.ts';

/** Six wrong answers that can be pushed aside; the right one lies beneath. */
export abstract class BeneathLevel extends OptionLevel {
  rightId = 7;
  protected abstract get covers(): Node[];

  override onLoad(): void {
    this.covers.forEach((cover, i) => {
      onLoose(cover, { x: FREE, y: [-410, 350] });
      onStill(cover, (event: TouchEvent) => {
        if (!this.btnState[i]) this.wrongNode[i].position = cover.position;
        this.onBtn(event, String(i + 1));
      });
    });
  }
}
