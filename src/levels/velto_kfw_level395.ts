import { moveBy } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { StirredLevel } from './forms/posture.ts';
import { INK, level, tap, thing, YELLOW } from './forms/scene.ts';

/** On its head, a sad mouth smiles; it only has to move below the eyes. */
export class velto_kfw_level395 extends StirredLevel {
  mouth = node();
  protected readonly gesture = 'HANDSTAND';
  protected override readonly pause = 1.5;
  protected override readonly wait = 0.5;
  protected override readonly tickAt = { x: 25, y: -300 };

  protected override stir(): void {
    this.mouth.run(moveBy(0.4, 0, 150));
  }
}

export default level(
  velto_kfw_level395,
  {
    ask: '让他开心！',
    hint: '嘴角朝哪边，看你怎么拿。',
    answer: '把手机倒过来，向下撇的嘴就笑起来了。',
    praise: '生活给你脸色看，你就倒过来看。',
  },
  [
    thing('face', [0, 80], { draw: 'circle', fill: YELLOW }, 440),
    ...[-85, 85].map((x, i) => thing(`eye${i}`, [x, 80], { draw: 'circle', fill: INK }, [40, 56])),
    thing(
      'mouth',
      [0, 5],
      {
        draw: 'line',
        round: true,
        line: 14,
        points: [
          [-80, -26],
          [-50, 30],
          [50, 30],
          [80, -26],
        ],
      },
      [190, 90],
    ),
    thing('bottle', [250, -290], 'bubble-tea', 180, { click: tap('onBtn', 1) }),
    thing('cake', [-250, -290], 'shortcake', 170, { click: tap('onBtn', 1) }),
  ],
);
