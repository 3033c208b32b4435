import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';
import { level, tap, thing, YELLOW } from './forms/scene.ts';

export class velto_kfw_level518 extends DropLevel {
  isChange = false;
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly pause = 1.2;
  protected override readonly grow = 0;
  protected override readonly recordFollows = false;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  protected override released({ i, path, hits }: Release): void {
    this.clickMusic();
    if (hits.length) this.swap();
    else this.jumpHome(i);
    // A tapping finger rolls a little.
    if (path > 10) return;
    const first = i === (this.isChange ? 1 : 0);
    this.onBtn({ target: this.bagArray[i] }, first ? 2 : 1);
  }

  private swap(): void {
    this.initPos.reverse();
    this.bagArray.forEach((_, i) => {
      this.jumpHome(i);
    });
    this.isChange = !this.isChange;
    this.isFinsh = !this.isFinsh;
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target, 25, -60);
  }
}

const door = (name: string, x: number, fill: string): NodeData =>
  thing(
    name,
    [x, -30],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', radius: 8, fill }, size: [250, 430] },
        { look: { draw: 'circle', fill: YELLOW }, size: [30, 30], at: [90, -20] },
      ],
    },
    [250, 430],
  );

export default level(
  velto_kfw_level518,
  {
    ask: '小明想上厕所，帮帮他！',
    hint: '门不会动，牌子会。',
    answer: '男厕坏了：把两块门牌对调，再点左边门上的牌子。',
    praise: '小明：大恩不言谢，先走一步！',
  },
  [
    door('door1', -175, '#b7e4c7'),
    door('door2', 175, '#e5989b'),
    thing('broken', [175, -70], 'construction', 130),
    thing('item1', [-175, 80], 'womens-room', 120),
    thing('item2', [175, 80], 'mens-room', 120),
    thing('boy', [0, -350], 'boy', 180, { click: tap('clickMusic') }),
  ],
);
