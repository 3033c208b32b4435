import { scaleTo } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { manyFingers } from '../engine/hands.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onLift } from './forms/gestures.ts';
import { level, thing } from './forms/scene.ts';
import { PointLevel } from './forms/touch.ts';

/** All bubbles have one name, so the first one that grows is the largest. */
export class velto_kfw_level356 extends PointLevel {
  bubbleRootGroup = nodes('bubble');
  private grown = false;

  override onLoad(): void {
    manyFingers(this.node);
    const largest = 0.1 * (this.bubbleRootGroup.length - 1) + 1;
    this.bubbleRootGroup.forEach((bubble, i) => {
      bubble.scale = 0.1 * i + 0.5;
      bubble.on('touch-move', (event: TouchEvent) => {
        event.stopPropagation();
        if (!this.only1 || this.grown || !this.spread(event)) return;
        this.grown = true;
        bubble.run(scaleTo(0.5, largest));
        this.after(0.5, () => this.checkResult());
      });
      onLift(bubble, ({ location }) => {
        if (this.only1 && !this.grown) this.onBtnWrong(location);
      });
    });
  }

  checkResult(): void {
    this.only1 = false;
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
    ask: '哪个泡泡最大？',
    hint: '想让谁大，谁就大。',
    answer: '两根手指随便撑大一个泡泡，它就是最大的。',
    praise: '吹牛皮也能吹成真的。',
  },
  (
    [
      [-230, 240],
      [200, 260],
      [-40, 30],
      [-220, -230],
      [190, -200],
    ] as const
  ).map((at) => thing('bubble', at, BUBBLE, 260)),
);
