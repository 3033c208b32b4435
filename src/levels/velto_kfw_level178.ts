import { call, delay, moveBy, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { ClassicLevel } from './forms/classic.ts';
import { tutorial } from './forms/level.ts';

/** A poster hides the button that brings the photo out. Wire and lamps only look busy. */
export class velto_kfw_level178 extends ClassicLevel {
  dragNode = node('drag');
  wireNode1 = node('wire1');
  wireNode2 = node('wire2');
  redBtnNode = node('redBtn');
  greenBtnNode = node('greenBtn');
  pictureNode = node();
  shadeNode = node();
  canMove = true;
  protected override hints = tutorial;

  override onLoad(): void {
    const poster = this.dragNode;
    poster.on('touch-move', (event: TouchEvent) => {
      if (!this.canMove) return;
      if (poster.y < -230) poster.y = -230;
      else if (poster.y > 132) poster.y = 132;
      else if (poster.x < -133) poster.x = -123;
      else if (poster.x > 85) poster.x = 75;
      else {
        poster.position = { x: poster.x + event.delta.x, y: poster.y + event.delta.y };
        event.stopPropagation();
      }
    });
  }

  wireBtn(): void {
    this.playBtnSound();
    this.canMove = false;
    this.wireNode1.active = false;
    this.wireNode2.active = true;
    this.redBtnNode.active = false;
    this.greenBtnNode.active = true;
    this.dragNode.run(
      sequence(
        moveTo(1, 2, this.dragNode.y),
        delay(1),
        call(() => this.init1()),
      ),
    );
  }

  init1(): void {
    this.canMove = true;
  }

  onBtn(): void {
    if (!this.only1) return;
    this.only1 = false;
    this.playBtnSound();
    const { x, y } = this.shadeNode;
    this.pictureNode.run(moveBy(1, x - 27, y - 168));
    this.after(1.5, () => this.playRightAction());
  }
}
