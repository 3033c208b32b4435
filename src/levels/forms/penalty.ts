import { bezierTo, call, delay, moveTo, sequence } from '../../engine/actions.ts';
import { nodes, part } from '../../engine/bindings.ts';
import { random } from '../../engine/clock.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Look } from '../../engine/look/textures.ts';
import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { AutoLevel } from './auto.ts';

/** Left, middle and right: where a shot goes, and where the keeper waits for it. */
const SHOTS: Point[] = [-144, 0, 144].map((x) => ({ x, y: 170 }));
const SAVES: Point[] = [
  { x: -94, y: 143 },
  { x: 0, y: 133 },
  { x: 94, y: 143 },
];

const head = (hands: readonly [number, number][], rotation = 0): Look => ({
  draw: 'layers',
  layers: [
    ...hands.map(([x, y], i) => ({
      look: 'gloves',
      size: [52, 52] as const,
      at: [x, y] as const,
      flip: i === 0,
    })),
    { look: 'man-beard', size: [130, 130], rotation },
  ],
});

/** A keeper who always knows where the ball will go. */
export abstract class PenaltyLevel extends AutoLevel {
  /** The ball, the goal and whatever belongs to it, the keeper. */
  bagArray = nodes('item');
  manSprite = part(Sprite, 'keeper');
  /** At rest, for a shot to the middle, and to a side. */
  manSpriteFrame: [Look, Look, Look] = [
    head([
      [-62, -48],
      [62, -48],
    ]),
    head([
      [-40, 72],
      [40, 72],
    ]),
    head(
      [
        [-62, 44],
        [-66, -10],
      ],
      -40,
    ),
  ];
  /** A shot is on its way. */
  isStart = false;
  protected override readonly needsFlag: boolean = false;
  protected homes: Point[] = [];

  protected get ball(): Node {
    return this.bagArray[0];
  }
  /** The keeper sees nothing. */
  protected get blind(): boolean {
    return false;
  }
  protected abstract judge(side: number): void;

  override onLoad(): void {
    super.onLoad();
    this.homes = this.bagArray.map(({ position }) => position);
    this.pose(0);
  }

  private pose(frame: 0 | 1 | 2, scale = 1): void {
    this.manSprite.look = this.manSpriteFrame[frame];
    this.manSprite.node.scaleX = scale;
  }

  goBtn(_event: unknown, data: string): void {
    if (this.isStart || this.isEnd) return;
    const side = Number(data);
    const { x, y } = SHOTS[side];
    const turn = ((20 + Math.floor(random() * 7) - 3) * Math.PI) / 180;
    const far = 380 + random() * 40;
    this.isStart = true;
    this.clickMusic();
    this.ball.run(
      sequence(
        bezierTo(0.2, this.homes[0], { x: Math.sin(turn) * far, y: Math.cos(turn) * far }, { x, y }),
        delay(0.3),
        call(() => this.judge(side)),
      ),
    );
    if (this.blind) return;
    this.pose(side === 1 ? 1 : 2, side === 2 ? -1 : 1);
    this.manSprite.node.run(moveTo(0.2, SAVES[side].x, SAVES[side].y));
  }

  protected override autoSolve(): void {
    const [{ x, y }] = SHOTS;
    this.isFinsh = true;
    this.ball.run(moveTo(0.2, x, y));
    this.onBtn({}, this.rightId);
  }
  protected override right(): void {
    this.playRightAction(this.node, { x: 25, y: -350 });
  }
  protected override wrong(target?: Node): void {
    this.playWrongAction(target);
  }
  override init(): void {
    if (this.isEnd) return;
    this.bagArray.forEach((item, i) => {
      item.position = this.homes[i];
    });
    this.isStart = false;
    this.pose(0);
  }
}
