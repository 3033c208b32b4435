import type { Node } from '../engine/node.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { person } from './forms/people.ts';
import { floor, table, wall } from './forms/places.ts';
import { onMoves } from './forms/rub.ts';
import { thing } from './forms/scene.ts';

/** What isn't there yet comes out where the sponge goes. */
export class velto_kfw_level423 extends DropLevel {
  protected readonly rule = { drag: ['eraser'], onto: ['blackboard'] };
  protected override readonly rightId = 2;
  protected override readonly grow = 0;
  protected override readonly ceiling = 350;
  protected override readonly tickAt = { x: 65, y: -210 };

  /** A bare finger brings it out as well. */
  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    const bringOut = () => this.bringOut();
    if (item.name === 'blackboard') onMoves(item, bringOut, () => !this.isEnd);
  }

  protected override moved(_item: Node, i: number): void {
    if (this.hits(i).length) this.bringOut();
  }

  private bringOut(by = 4): void {
    const board = this.thing('blackboard');
    board.opacity += by;
    // By then it looks whole.
    if (board.opacity < 215) return;
    this.isMoving = false;
    this.autoSolve();
  }

  /** A touch of what can hardly be seen makes it clearer. */
  protected override released({ item, tap }: Release): void {
    if (!tap || item.name === 'eraser') return;
    if (item.opacity > 80) this.autoSolve();
    else {
      this.onBtn({ target: item }, 1);
      this.bringOut(40);
    }
  }

  protected override autoSolve(): void {
    this.thing('blackboard').opacity = 255;
    super.autoSolve();
  }
}

export default dropLevel(
  velto_kfw_level423,
  {
    ask: '找出黑板。',
    hint: '拿着板擦，在墙上多擦擦。',
    answer: '拿起板擦，在墙中间来回擦，黑板就慢慢露出来了。',
    praise: '值日生：我就说我擦过了吧。',
  },
  [
    thing(
      'blackboard',
      [0, 130],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#2f6b4f', stroke: '#a8743f', line: 18, radius: 10 }, size: [560, 340] },
          { look: { draw: 'text', lines: ['好好学习', '天天向上'], size: 64, color: '#fff' }, size: [500, 220] },
        ],
      },
      [560, 340],
      { opacity: 5 },
    ),
    thing(
      'eraser',
      [190, -183],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#5d6070', radius: 6 }, size: [170, 50], at: [0, -24] },
          { look: { draw: 'box', fill: '#d9a066', radius: 10 }, size: [170, 56], at: [0, 20] },
        ],
      },
      [170, 120],
    ),
  ],
  [
    wall(-300),
    floor(-300),
    person('teacher', [-230, -190], 'nerd-face', 260, { skin: '#ffb02e' }),
    table(190, -235, 260, 130),
  ],
);
