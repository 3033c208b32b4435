import { node } from '../engine/bindings.ts';
import { distance, type Point } from '../engine/geometry.ts';
import { screen } from '../engine/screen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { overSides } from './forms/area.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { onLift } from './forms/gestures.ts';
import { CREAM, hidden, level, tap, thing, word, YELLOW } from './forms/scene.ts';

/** A little more than half of it looks like one too. */
const SLACK = 45;

/** Half over the edge, a square shows three corners. */
export class velto_kfw_level298 extends AutoLevel {
  sunNode = node('shape');
  cutNode = node('cut');
  paper = node();
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    const { sunNode } = this;
    let from: Point = { x: 0, y: 0 };
    this.paper.on('touch-start', ({ location }: TouchEvent) => {
      from = location;
    });
    onLift(this.paper, ({ location }) => this.cut(from, location));
    carry(this, sunNode, {
      step: overSides,
      moved: () => {
        if (Math.abs(sunNode.x) < screen.width / 2 - SLACK) return false;
        this.isFinsh = true;
        return true;
      },
      lifted: (tap) => {
        if (tap || this.isFinsh) this.onBtn({ target: sunNode }, 2);
      },
    });
  }

  /** Cut through, a square is two of them. */
  private cut(from: Point, to: Point): void {
    const { sunNode: shape, cutNode: knife } = this;
    const [a, b] = [shape.toLocal(from), shape.toLocal(to)];
    const long = distance(a, b);
    const aside = Math.abs(a.x * b.y - a.y * b.x) / (long || 1);
    const across = a.x * b.x + a.y * b.y < 0;
    if (this.isEnd || !across || long < shape.width || aside > SLACK) return;
    knife.active = true;
    knife.position = shape.position;
    knife.rotation = Math.abs(b.x - a.x) > Math.abs(b.y - a.y) ? 90 : 0;
    this.autoSolve();
  }

  /** The word is one, too. */
  named(): void {
    this.autoSolve();
  }
}

export default level(
  velto_kfw_level298,
  {
    ask: ['找出', word('named', '三角形', { click: tap('named') }), '。'],
    hint: '少看一半，会怎样？',
    answer: '把菱形推到屏幕边上，只露一半，就是三角形。',
    praise: '半遮半掩，菱形变脸。',
  },
  [
    { name: 'paper', at: [0, -20], size: [750, 860] },
    thing(
      'shape',
      [0, -20],
      {
        draw: 'polygon',
        fill: YELLOW,
        points: [
          [0, 160],
          [160, 0],
          [0, -160],
          [-160, 0],
        ],
      },
      330,
    ),
    hidden(thing('cut', [0, 0], { draw: 'box', fill: CREAM, stroke: null, radius: 0 }, [16, 340])),
  ],
);
