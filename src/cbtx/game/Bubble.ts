import { delay, scaleTo, sequence } from '../../engine/actions.ts';
import { part } from '../../engine/bindings.ts';
import { random } from '../../engine/clock.ts';
import { Component } from '../../engine/component.ts';
import { Rect } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { screen } from '../../engine/screen.ts';
import type { Actor } from './Actor.ts';
import { actorType } from './define/GameDefine.ts';
import { LINES } from './define/lines.ts';

const SIZE = 0.85;
/** Up there it is over the flame of a torch. */
const HIGHER = 70;

/** What the girl says, and what the monsters answer. */
export class Bubble extends Component {
  lblText = part(Label, 'lblText');
  speaker: Actor | null = null;
  /** What it covers while it is open. */
  area: Rect | null = null;
  /** All bubbles speak of the same thing. */
  private static index = 0;

  static updateIndex(): void {
    Bubble.index = Math.floor(random() * LINES.length);
  }

  /** It opens to the side, or higher up, where it covers least of what is to be seen. */
  showRandText(kind: actorType, seen: readonly Rect[] = []): void {
    const { node, lblText } = this;
    const text = LINES[Bubble.index][kind === actorType.monster ? 1 : 0];
    const { side, up, area } = this.freest(seen);
    node.active = !!text;
    lblText.string = text;
    this.area = text ? area : null;
    node.y += up;
    lblText.node.scaleX = side;
    node.stopAllActions();
    node.scale = 0;
    node.run(sequence(scaleTo(0.3, side * SIZE, SIZE), delay(2.5), scaleTo(0.3, 0)));
  }

  /** The dead say nothing more. */
  override update(): void {
    if (this.speaker?.isDeath) this.node.active = false;
  }

  private freest(seen: readonly Rect[]) {
    const { x, y, frame } = this.node;
    const [tail, far, height] = [frame.left, frame.right, frame.top].map((edge) => edge * SIZE);
    const window = new Rect(-screen.width / 2, -screen.height / 2, screen.width / 2, screen.height / 2);
    const places = [0, HIGHER].flatMap((up) =>
      [1, -1].map((side) => {
        const [a, b] = [x + side * tail, x + side * far];
        const area = new Rect(Math.min(a, b), y + up, Math.max(a, b), y + up + height);
        const hides = seen.filter((one) => one.touches(area)).length + (window.holds(area) ? 0 : 100);
        return { side, up, area, hides };
      }),
    );
    return places.reduce((best, one) => (one.hides < best.hides ? one : best));
  }
}
