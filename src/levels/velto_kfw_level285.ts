import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { hidden, level, text, thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** One stroke makes a 4 of a plus. */
export class velto_kfw_level285 extends TouchLevel {
  touchNodeWrong = node('equals');
  rightSpots = [node('plus1'), node('plus2')];
  strokes = [node('stroke1'), node('stroke2')];

  override onLoad(): void {
    for (const spot of [this.touchNodeWrong, ...this.rightSpots]) {
      let path = 0;
      spot.on('touch-start', () => {
        if (this.only1) this.isClicked = true;
        path = 0;
      });
      spot.on('touch-move', (event: TouchEvent) => {
        event.stopPropagation();
        if (!this.only1 || !this.isClicked) return;
        path += Math.abs(event.delta.x) + Math.abs(event.delta.y);
        if (path < 30) return;
        path = 0;
        this.isClicked = false;
        this.draw(spot);
      });
      // A wrong stroke is crossed out once more as it ends.
      spot.on('touch-end', () => {
        if (this.only1 && path < 5) this.onBtn(this.node);
      });
    }
  }

  private draw(spot: Node): void {
    const stroke = this.strokes[this.rightSpots.indexOf(spot)];
    if (!stroke) {
      this.onBtn(this.node);
      return;
    }
    stroke.active = true;
    this.playRightAction();
  }
}

const number = (name: string, x: number, words: string): NodeData => text(name, [x, 80], words, 92);
const sign = (name: string, x: number, points: readonly (readonly [number, number])[][]): NodeData =>
  thing(
    name,
    [x, 80],
    {
      draw: 'layers',
      layers: points.map((line) => ({ look: { draw: 'line', line: 9, points: line }, size: [76, 130] })),
    },
    [76, 130],
  );
const plus = (i: number, x: number): NodeData[] => [
  sign(`plus${i}`, x, [
    [
      [-26, -8],
      [26, -8],
    ],
    [
      [4, 32],
      [4, -44],
    ],
  ]),
  hidden(
    sign(`stroke${i}`, x, [
      [
        [4, 32],
        [-26, -8],
      ],
    ]),
  ),
];

export default level(
  velto_kfw_level285,
  {
    ask: '只添一笔，让等式成立！',
    hint: '加号差一笔，是几？',
    answer: '在加号左上角添一笔，“+”就成了“4”：545 + 5 = 550。',
    praise: '加号：原来我也是个数。',
  },
  [
    number('five1', -304, '5'),
    ...plus(1, -229),
    number('five2', -154, '5'),
    ...plus(2, -79),
    number('five3', -4, '5'),
    sign('equals', 71, [
      [
        [-26, 10],
        [26, 10],
      ],
      [
        [-26, -18],
        [26, -18],
      ],
    ]),
    number('sum', 216, '550'),
  ],
  { tick: [0, -120] },
);
