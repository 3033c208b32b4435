import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { distance, type Point } from '../engine/geometry.ts';
import { isIn } from '../engine/seen.ts';
import { DragLevel } from './forms/drag.ts';
import { landings } from './forms/gestures.ts';
import { meadow } from './forms/places.ts';
import { cross, draggable, level, tap, thing } from './forms/scene.ts';

/** One leaf before the eyes hides a whole mountain. */
export class velto_kfw_level107 extends DragLevel {
  moneyNode = node();
  eyeNode = node();

  girl = node('gril');
  private hands = new Map<number, Point>();
  /** Seconds for which a hand has lain over her eyes. */
  private dark = 0;

  override onLoad(): void {
    super.onLoad();
    this.hands = landings(this.girl);
  }

  protected override tick(dt: number): void {
    const eyes = this.eyeNode.getWorldPosition();
    const covered = [...this.hands.values()].some((hand) => distance(hand, eyes) < 110);
    this.dark = covered ? this.dark + dt : 0;
  }

  protected right(): boolean {
    return isIn(this.eyeNode, this.moneyNode) || this.dark > 1;
  }

  /** Whatever covered them, the note stays there. */
  protected override solve(): void {
    const { x, y } = this.eyeNode;
    this.moneyNode.run(moveTo(0.2, x, y));
    super.solve();
  }

  playFlaseaction(): void {
    this.playFalseAction();
  }
}

export default level(
  velto_kfw_level107,
  {
    ask: '“天天看泰山，我看腻了！”\n别让她看见。',
    hint: '山搬不走，遮住的办法可多了。',
    answer: '把叶子拖到她眼睛上：一叶障目，不见泰山。',
    praise: '叶子一拿开，泰山：我还在呢。',
  },
  [
    thing('gril', [0, 110], 'woman-frowning', 440, { click: tap('playFlaseaction') }),
    { name: 'eye', at: [0, 148], size: [150, 40] },
    thing('smoke', [250, 20], 'mountain', 230),
    meadow(-66),
    thing('trash', [-255, -220], 'wastebasket', 150),
    thing(
      'money',
      [0, -260],
      { draw: 'path', view: [100, 48], d: 'M2 24C20 -4 74 -4 92 24C74 52 20 52 2 24ZM2 24H99', fill: '#9fd77a' },
      [300, 144],
      draggable,
    ),
    cross('wrong1', [0, 110]),
  ],
);
