import { node } from '../engine/bindings.ts';
import type { Layer, Shape } from '../engine/look/shapes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onLift } from './forms/gestures.ts';
import { counterLevel } from './forms/numbers.ts';
import { hidden, INK, thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level280 extends TouchLevel {
  touchNode = node();
  boy1 = node('boy1');
  boy2 = node('boy2');
  answer = 29;
  isFace = true;

  override onLoad(): void {
    let moveX = 0;
    this.touchNode.on('touch-start', () => {
      if (this.only1) this.isClicked = true;
      moveX = 0;
    });
    this.touchNode.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      if (!this.isClicked) return;
      moveX += event.delta.x;
      if (Math.abs(moveX) > 200) this.turn();
    });
    onLift(this.touchNode, () => {
      if (this.only1) this.playBtnSound();
      this.isClicked = false;
    });
  }

  private turn(): void {
    this.isClicked = false;
    this.isFace = !this.isFace;
    this.boy1.active = this.isFace;
    this.boy2.active = !this.isFace;
  }
}

const SKIN = '#ffd0a8';
/** Single hairs in rows, each a little bent. */
const hairs = (counts: readonly number[], top: number): Layer[] =>
  counts.flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => {
      const x = (i - (count - 1) / 2) * 44;
      return {
        look: { draw: 'path', d: 'M10 38Q4 20 14 2', view: [20, 40], fill: null, line: 5 } as const,
        size: [18, 44] as const,
        at: [x, top - row * 56 - Math.abs(x) * 0.16] as const,
        rotation: x * 0.16,
      };
    }),
  );
const head = (more: Layer[]): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: SKIN }, size: [50, 80], at: [-158, -40] },
    { look: { draw: 'circle', fill: SKIN }, size: [50, 80], at: [158, -40] },
    { look: { draw: 'circle', fill: SKIN }, size: [320, 390] },
    ...more,
  ],
});

export default counterLevel(
  velto_kfw_level280,
  {
    ask: '小明一共有几根头发？\n这次数仔细！',
    hint: '后脑勺也是头。',
    answer: '正面 12 根。横着一划让他转身，后脑勺还有 17 根。加到 29，按“确定”。',
    praise: '小明：数归数，别碰！',
  },
  [
    thing(
      'boy1',
      [0, 110],
      head([
        ...hairs([5, 7], 160),
        { look: { draw: 'circle', fill: INK, stroke: null }, size: [26, 32], at: [-64, -30] },
        { look: { draw: 'circle', fill: INK, stroke: null }, size: [26, 32], at: [64, -30] },
        { look: { draw: 'path', d: 'M4 4Q40 40 76 4', view: [80, 30], fill: null }, size: [100, 36], at: [0, -110] },
      ]),
      [380, 420],
    ),
    hidden(thing('boy2', [0, 110], head(hairs([5, 6, 6], 130)), [380, 420])),
    { name: 'touch', at: [0, 110], size: [640, 440] },
  ],
);
