import { moveTo } from '../engine/actions.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { GREEN, INK, key, tap, thing } from './forms/scene.ts';

/** Which piece belongs in which place. */
const ROW = new Map([
  [5, 2],
  [6, 0],
  [7, 3],
  [9, 4],
]);
const DIGIT_PLACES = [5, 7, 9];

/** One point is enough: the other one leaves the screen. */
export class velto_kfw_level614 extends DropLevel {
  /** The pieces in their places, by numbers. */
  finshArr = new Map<number, number>();
  protected override readonly movers = 5;
  protected override readonly targets = 5;
  protected override readonly tickAt = { x: 200, y: -200 };

  protected override leaves(i: number): boolean {
    return i === 1;
  }
  protected override left(): void {
    this.checkFinsh();
  }
  private fits(i: number, place: number): boolean {
    return (i === 0) === !DIGIT_PLACES.includes(place);
  }

  protected override released({ i, tap, hits }: Release): void {
    this.clickMusic();
    if (i === 1) this.slideHome(1);
    if (i === 1 || !this.movable(i) || (tap && i === 0)) return;
    const free = DIGIT_PLACES.find((place) => !this.finshArr.has(place));
    const place = tap ? free : hits.find((hit) => this.fits(i, hit));
    if (tap && !free) return;
    for (const [from, piece] of this.finshArr) if (piece === i) this.finshArr.delete(from);
    if (place) this.put(i, place);
    else this.slideHome(i);
  }

  private put(i: number, place: number): void {
    const before = this.finshArr.get(place);
    if (before !== undefined) this.slideHome(before);
    this.finshArr.set(place, i);
    const { pos } = this.initPos[place];
    this.mountainPos[i].pos = pos;
    this.bagArray[i].run(moveTo(0.1, pos.x, pos.y));
    this.checkFinsh();
  }

  checkFinsh(): void {
    if (this.bagArray[1].active) return;
    if ([...ROW].every(([place, piece]) => this.finshArr.get(place) === piece)) this.autoSolve();
  }
}

const digit = (x: number, words: string): NodeData =>
  thing(
    `digit${words}`,
    [x, 220],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', fill: '#fff' }, size: [110, 140] },
        { look: { draw: 'text', lines: [words], size: 90 }, size: [110, 120] },
      ],
    },
    [110, 140],
    { z: 1 },
  );
const point = (name: string, x: number): NodeData =>
  thing(
    name,
    [x, 220],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', fill: '#fff' }, size: [64, 140] },
        { look: { draw: 'circle', fill: INK, stroke: null }, size: [22, 22], at: [0, -35] },
      ],
    },
    [64, 140],
    { z: 1 },
  );
const empty = (i: number, x: number): NodeData =>
  thing(`kuang${i}`, [x, -30], { draw: 'box', fill: null, dash: [10, 9] }, [i % 2 ? 124 : 78, 154]);

export default dropLevel(
  velto_kfw_level614,
  {
    ask: '组合出最小的数值。',
    hint: '小数点，要那么多干嘛？',
    answer: '1.23。先摆好，再把多余的小数点拖出屏幕。',
    praise: '多余的小数点，末位淘汰了。',
  },
  [
    point('dian', -110),
    point('dian2', 110),
    digit(220, '1'),
    digit(0, '2'),
    digit(-220, '3'),
    ...[-240, -123, -6, 111, 228].map((x, i) => empty(i + 1, x)),
  ],
  [key('item6', [0, -290], '确定', tap('onBtn', 0), [260, 110], GREEN)],
);
