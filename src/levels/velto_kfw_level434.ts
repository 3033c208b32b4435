import type { Look } from '../engine/look/textures.ts';
import { counterLevel } from './forms/numbers.ts';
import { bare, counter, wall } from './forms/places.ts';
import { GRIN } from './forms/props.ts';
import { group, thing } from './forms/scene.ts';
import { TenPieces } from './sets/pieces.ts';

export class velto_kfw_level434 extends TenPieces {
  /** An ink line would betray the hidden ones before; now they grin. */
  protected override right(): void {
    for (const coin of this.coinArray.children) this.relook(coin, HIDDEN.includes(coin.name) ? CAUGHT : 'coin');
    super.right();
  }
}

/** Three of them lie under others, with only an edge to see. */
const COINS: [number, number][] = [
  [-205, 105],
  [-200, 98],
  [-60, 150],
  [80, 60],
  [74, 52],
  [215, 130],
  [-130, -60],
  [30, -85],
  [24, -93],
  [180, -50],
];

const HIDDEN = ['coin1', 'coin4', 'coin8'];
const CAUGHT: Look = {
  draw: 'layers',
  layers: [
    { look: 'coin', size: [112, 112] },
    { look: { draw: 'circle', fill: '#ffc83d', stroke: null }, size: [78, 78] },
    { look: GRIN, size: [66, 44] },
  ],
};

export default counterLevel(
  velto_kfw_level434,
  {
    ask: '一共多少个币？',
    hint: '钱压着钱，拖开看看。',
    answer: '有三个币压在别的币下面，拖开就露出来了。加到 10，按“确定”。',
    praise: '这么会数钱，将来一定数到手软。',
  },
  [
    wall(420, '#fbeacb'),
    bare(counter(420, '#d3e6f2')),
    group(
      'coins',
      [0, 120],
      COINS.map((at, i) => thing(`coin${i + 1}`, at, { draw: 'picture', name: 'coin', pen: false }, 112)),
    ),
  ],
);
