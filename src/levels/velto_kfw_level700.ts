import { call, moveTo, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { distance, type Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { thing } from './forms/scene.ts';

/** The tiles can be put in order, but the picture itself goes onto the board as well. */
export class velto_kfw_level700 extends DropLevel {
  protected readonly rule = { drag: ['item1'], onto: ['item11'] };
  /** Which part of the picture lies where. */
  private readonly parts = [...mixed];

  protected override released({ i, hits, end }: Release): void {
    if (i === 0 && hits.length) this.autoSolve();
    else if (i > 0 && i < this.index('item11')) this.swap(i - 1, end);
    this.clickMusic();
  }

  /** A tile changes places with the one that the finger has reached. */
  private swap(a: number, end: Point): void {
    const tiles = this.bagArray.slice(1, -1);
    const ways = tiles.map((tile) => distance(tile.getWorldPosition(), end));
    const b = ways.indexOf(Math.min(...ways));
    const [one, other] = [a, b].map((i) => tiles[i].get(Sprite) as Sprite);
    [one.look, other.look] = [other.look, one.look];
    const { parts } = this;
    [parts[a], parts[b]] = [parts[b], parts[a]];
    if (parts.every((part, i) => part === i)) this.autoSolve();
  }

  protected override right(): void {
    const [picture, ...tiles] = this.bagArray;
    const { x, y, width } = tiles[tiles.length - 1];
    for (const tile of tiles.slice(0, -1)) tile.active = false;
    picture.run(
      sequence(
        spawn(moveTo(0.1, x, y), scaleTo(0.1, (width * 0.9) / picture.width)),
        call(() => this.tickBy({ x, y }, 210, -210)),
      ),
    );
  }
}

const SIDE = 118;
const mixed = [4, 0, 8, 2, 6, 1, 5, 7, 3];
const cut = (part: number): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', radius: 4, line: 3 }, size: [SIDE, SIDE] },
    { look: 'lion', size: [SIDE * 3, SIDE * 3], at: [SIDE * (1 - (part % 3)), SIDE * (Math.floor(part / 3) - 1)] },
  ],
});

export default dropLevel(
  velto_kfw_level700,
  {
    ask: '照着下面的图，把拼图拼好。',
    hint: '现成的图，不用白不用。',
    answer: '别拼了，直接把下面的狮子拖到拼图板上。',
    praise: '别人拼图拼一天，你拼图拼一下。',
  },
  ['item1', ...mixed.map((_, i) => `item${i + 2}`), 'item11'],
  [
    thing('item11', [0, 130], { draw: 'box', fill: '#d9a066', radius: 14 }, 400),
    ...mixed.map((part, i) =>
      thing(`item${i + 2}`, [((i % 3) - 1) * (SIDE + 4), 130 + (1 - Math.floor(i / 3)) * (SIDE + 4)], cut(part), SIDE),
    ),
    thing('item1', [0, -280], 'lion', 200),
  ],
);
