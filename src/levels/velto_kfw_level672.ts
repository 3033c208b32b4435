import { call, jumpTo, moveTo, scaleTo, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { isOn } from '../engine/seen.ts';
import { onScreen } from './forms/area.ts';
import { carry } from './forms/carry.ts';
import { handOver } from './forms/drag.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { meadow } from './forms/places.ts';
import { BLUE, hidden, thing, YELLOW } from './forms/scene.ts';

const BALLS = ['ball1', 'ball2', 'ball3', 'ball4', 'ball5'];

/** Every snowball makes the one in the hand bigger; or she takes his. */
export class velto_kfw_level672 extends DropLevel {
  protected readonly rule = {
    drag: [...BALLS, 'snowman', 'sled'],
    onto: [...BALLS, 'snowman', 'sled', 'hand'],
  };
  girl = node('man2');
  his = node('big');
  splash = node();
  finshNum = 0;
  /** How many were rolled into each ball. */
  private readonly rolled = BALLS.map(() => 1);
  protected override readonly grow = 0;

  override onLoad(): void {
    super.onLoad();
    const { his } = this;
    const home = his.position;
    carry(this, his, {
      step: onScreen,
      lifted: () => {
        this.clickMusic();
        const hand = this.thing('hand');
        this.isFinsh = [this.girl, hand].some((hers) => isOn(his, hers));
        if (this.isFinsh) {
          handOver(his, hand);
          this.onBtn({ target: his }, 0);
        }
        his.run(moveTo(0.2, home.x, home.y));
      },
    });
  }

  /** Her hand, or she herself. */
  protected override hits(i: number): number[] {
    return isOn(this.bagArray[i], this.girl) ? [this.index('hand')] : super.hits(i);
  }

  protected override released(release: Release): void {
    const { item, i, path, hits } = release;
    const [target] = hits;
    if (i < BALLS.length && target < BALLS.length) {
      this.roll(i, target);
      return;
    }
    if (target === this.index('hand')) this.deliver(i);
    if (this.isFinsh || (target !== undefined && target !== this.index('hand'))) {
      this.onBtn({ target: item }, 0);
      this.sendHome(i, path);
    } else this.slideHome(i);
    this.clickMusic();
  }

  /** One ball takes up another. */
  private roll(i: number, into: number): void {
    this.clickMusic();
    this.rolled[into] += this.rolled[i];
    this.bagArray[i].active = false;
    this.bagArray[into].run(scaleTo(0.2, 1 + 0.15 * this.rolled[into]));
  }

  private deliver(i: number): void {
    const ball = this.thing('hand').child(0) as Node;
    this.bagArray[i].active = false;
    this.finshNum += this.rolled[i] ?? 0;
    if (this.finshNum === 1) {
      ball.active = true;
      return;
    }
    ball.active = true;
    this.isFinsh = this.finshNum >= BALLS.length;
    ball.run(scaleTo(0.2, 1 + 0.2 * this.finshNum));
  }

  protected override right(): void {
    const ball = this.thing('hand').children.findLast(({ active }) => active) as Node;
    const { x, y } = (ball.parent as Node).toLocal(this.splash.getWorldPosition());
    this.after(0.3, () => {
      ball.run(
        sequence(
          jumpTo(0.5, x, y - 60, 130),
          call(() => {
            ball.active = false;
            this.splash.active = true;
            this.splash.run(scaleTo(0.15, 1));
            this.sound(clip('velto_kfw_smash'));
          }),
        ),
      );
    });
    this.after(1.2, () => this.tickBy(this.thing('hand'), -60, -410));
  }
}

const ball = (width: number): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: '#fff' }, size: [width, width] },
    {
      look: { draw: 'circle', fill: '#dcecf7', stroke: null },
      size: [width * 0.52, width * 0.3],
      at: [width * 0.12, width * -0.24],
    },
  ],
});
/** Seen from its side: the left one, or its mirror image. */
const child = (name: string, side: number, face: string, fill: string): NodeData[] => [
  thing(`coat${name}`, [side * 240, 0], { draw: 'box', fill, stroke: null, radius: 40 }, [150, 190]),
  thing(`arm${name}`, [side * 165, 44], { draw: 'box', fill, stroke: null, radius: 20 }, [150, 46], {
    rotation: side * 14,
  }),
  thing(name, [side * 240, 130], face, 200),
];
/** A snowball that has hit. */
const SPLASH: Look = {
  draw: 'layers',
  layers: [
    ...[0, 1, 2, 3, 4, 5, 6].map((i) => {
      const [x, y] = [Math.cos(i * 0.9) * 96, Math.sin(i * 0.9) * 96];
      return {
        look: { draw: 'circle', fill: '#fff', line: 4 } as const,
        size: [38 + (i % 3) * 10, 38 + (i % 3) * 10] as const,
        at: [x, y] as const,
      };
    }),
    {
      look: {
        draw: 'path',
        view: [100, 100],
        fill: '#fff',
        d: 'M50 8L60 26L80 16L78 38L96 48L78 60L84 82L62 76L50 94L40 76L18 84L22 62L4 50L22 38L18 16L40 26Z',
      },
      size: [170, 170],
    },
  ],
};
const snowball = (name: string, x: number, y: number): NodeData => thing(name, [x, y], ball(104), 112);

export default dropLevel(
  velto_kfw_level672,
  {
    ask: '帮右边的孩子打胜雪仗！',
    hint: '一个打不过，就一起上。',
    answer: '把地上五个雪球都塞到右边孩子手里，揉成一个大的。',
    praise: '对面已经在写降书了。',
  },
  [
    snowball('ball1', -270, -330),
    snowball('ball2', -130, -260),
    snowball('ball3', 10, -340),
    snowball('ball4', 140, -260),
    snowball('ball5', 275, -335),
    thing('snowman', [-65, -95], 'snowman', 150),
    thing('sled', [85, -110], 'sled', 140),
    thing('hand', [70, 80], 'palm-up-hand', 130, {
      children: [hidden(thing('ball', [0, 20], ball(84), 90, { anchor: [0.5, 0] }))],
    }),
  ],
  [
    ...child('man1', -1, 'boy', BLUE),
    hidden(thing('splash', [-240, 120], SPLASH, 250, { scale: 0.3, z: 2 })),
    thing(
      'hand2',
      [-70, 80],
      { draw: 'layers', layers: [{ look: 'palm-up-hand', size: [130, 130], flip: true }] },
      130,
      {
        z: 1,
        children: [thing('big', [0, 20], ball(142), 150, { anchor: [0.5, 0] })],
      },
    ),
    ...child('man2', 1, 'girl', YELLOW),
    meadow(-60, '#e3f3fb'),
  ],
);
