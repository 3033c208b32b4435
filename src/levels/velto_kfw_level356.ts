import { scaleTo } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { Node } from '../engine/node.ts';
import { onSpread } from './forms/fingers.ts';
import { onTap } from './forms/gestures.ts';
import { level, thing } from './forms/scene.ts';
import { PointLevel } from './forms/touch.ts';

/** The smallest one, listed first, is drawn out until it is the largest, or outlives the others. */
export class velto_kfw_level356 extends PointLevel {
  bubbleRootGroup = nodes('bubble');

  override onLoad(): void {
    const [small, ...others] = this.bubbleRootGroup;
    this.bubbleRootGroup.forEach((bubble, i) => {
      bubble.scale = 0.1 * i + 0.65;
    });
    for (const one of others) {
      onTap(one, () => {
        if (!this.only1) return;
        one.active = false;
        this.playBtnSound();
        if (others.every(({ active }) => !active)) this.checkResult(small);
      });
    }
    onSpread(
      small,
      1.4,
      () => this.only1,
      (scale) => {
        if (scale > 1.15) this.checkResult(small);
      },
    );
  }

  checkResult(largest: Node): void {
    largest.run(scaleTo(0.3, 1.4));
    this.playRightAction();
  }
}

const BUBBLE: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: 'rgba(155, 220, 255, 0.55)' }, size: [260, 260] },
    {
      look: {
        draw: 'line',
        points: [
          [-30, -30],
          [-20, 10],
          [20, 36],
        ],
        round: true,
        stroke: '#fff',
        line: 14,
      },
      size: [100, 100],
      at: [-60, 60],
    },
  ],
};

export default level(
  velto_kfw_level356,
  {
    ask: '最小的泡泡不服气，\n它也想当老大！',
    hint: '谁规定泡泡不能再长大？',
    answer: '把中间最小的泡泡拉大；或者把另外四个全戳破，剩下它就是老大。',
    praise: '全场它最大，不服也得服。',
  },
  (
    [
      [0, 30],
      [-230, 270],
      [220, 260],
      [-220, -220],
      [200, -240],
    ] as const
  ).map((at) => thing('bubble', at, BUBBLE, 260)),
);
