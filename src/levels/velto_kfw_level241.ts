import { onLift } from './forms/gestures.ts';
import { level, option } from './forms/scene.ts';
import { BothEnds } from './sets/ends.ts';

/** Old money and a pillar, together on the plate: held at once, or one led to the other. */
export class velto_kfw_level241 extends BothEnds {
  override onLoad(): void {
    super.onLoad();
    for (const [from, to] of [this.btnNode, [...this.btnNode].reverse()]) {
      onLift(from, ({ location }) => {
        const { x, y } = to.toLocal(location);
        if (this.only1 && Math.abs(x) < to.width / 2 && Math.abs(y) < to.height / 2) this.solve();
      });
    }
  }
}

export default level(
  velto_kfw_level241,
  {
    ask: '肚子饿了！哪样能吃？',
    hint: '单吃都硌牙，凑成一个词就香了。',
    answer: '两根手指同时按住“贝”和“柱”：贝柱，就是扇贝里的那块肉！',
    praise: '撒点蒜蓉粉丝，上锅蒸六分钟。',
  },
  [
    option('hold2', [-185, 170], 'spiral-shell', 2, '贝（古代的钱）', { size: [320, 290] }),
    option('money2', [185, 170], 'money-with-wings', 3, '纸钞', { size: [320, 290] }),
    option(
      'hold1',
      [0, -170],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#f3ead6', radius: 6 }, size: [56, 130] },
          { look: { draw: 'box', fill: '#e9dfc8', radius: 6 }, size: [100, 24], at: [0, 70] },
          { look: { draw: 'box', fill: '#e9dfc8', radius: 6 }, size: [100, 24], at: [0, -70] },
        ],
      },
      1,
      '柱',
      { size: [320, 290] },
    ),
  ],
);
