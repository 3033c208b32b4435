import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import { ORANGE } from '../engine/look/shapes.ts';
import type { Look } from '../engine/look/textures.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onLift } from './forms/gestures.ts';
import { ButtonLevel } from './forms/options.ts';
import { INK, level, text, thing } from './forms/scene.ts';

const degrees = (from: Point, to: Point) => (Math.atan2(to.x - from.x, to.y - from.y) * 180) / Math.PI;

/** Turned upside down, a 3 makes an 8 of the 3 beside it. */
export class velto_kfw_level40 extends ButtonLevel {
  numNode = node();

  override onLoad(): void {
    const { numNode } = this;
    const towards = (finger: Point) => degrees(numNode, this.node.toLocal(finger));
    numNode.on('touch-move', ({ location, previous }: TouchEvent) => {
      if (this.only1) numNode.rotation = (numNode.rotation + towards(location) - towards(previous) + 720) % 360;
    });
    onLift(numNode, () => {
      if (!this.only1 || Math.abs(numNode.rotation - 180) > 40) return;
      numNode.rotation = 180;
      this.solve();
    });
  }
}

const three = (stroke: string): Look => ({
  draw: 'path',
  d: 'M40 12A39 39 0 0 1 40 90A39 39 0 0 1 40 168',
  view: [120, 180],
  fill: null,
  stroke,
  line: 15,
});

export default level(
  velto_kfw_level40,
  {
    ask: '怎样让这个算式成立？',
    hint: '有个 3，站得不太稳。',
    answer: '按住橙色的 3 的一头，转半圈：两个 3 面对面，就是 8。',
    praise: '三三得九？不，三三得八！',
  },
  [
    text('equation', [-90, 60], '6 + 2 =', 150),
    thing('three', [268, 60], three(INK), [120, 180]),
    thing('num', [216, 60], three(ORANGE), [120, 180]),
  ],
  { tick: [0, -200] },
);
