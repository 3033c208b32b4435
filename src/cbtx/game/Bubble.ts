import { delay, scaleTo, sequence } from '../../engine/actions.ts';
import { part } from '../../engine/bindings.ts';
import { random } from '../../engine/clock.ts';
import { Component } from '../../engine/component.ts';
import { Label } from '../../engine/label.ts';
import { actorType } from './define/GameDefine.ts';
import { LINES } from './define/lines.ts';

const SIZE = 0.85;

/** What the girl says, and what the monsters answer. */
export class Bubble extends Component {
  lblText = part(Label, 'lblText');
  /** All bubbles speak of the same thing. */
  private static index = 0;

  static updateIndex(): void {
    Bubble.index = Math.floor(random() * LINES.length);
  }

  showRandText(kind: actorType): void {
    const { node, lblText } = this;
    const text = LINES[Bubble.index][kind === actorType.monster ? 1 : 0];
    if (text) lblText.string = text;
    else node.active = false;
    const side = node.x < 200 ? 1 : -1;
    lblText.node.scaleX = side;
    node.stopAllActions();
    node.scale = 0;
    node.run(sequence(scaleTo(0.3, side * SIZE, SIZE), delay(2.5), scaleTo(0.3, 0)));
  }
}
