import { node } from '../engine/bindings.ts';
import type { Shape } from '../engine/look/shapes.ts';
import { AutoLevel } from './forms/auto.ts';
import { tremble } from './forms/feelings.ts';
import { onLift } from './forms/gestures.ts';
import { phone } from './forms/props.ts';
import { level, since, tap, text, thing } from './forms/scene.ts';
import { cloth } from './forms/scenery.ts';

export class velto_kfw_level318 extends AutoLevel {
  homeBtnNode = node();
  blackNode = node();
  isHolding = false;
  isRuning = false;
  timer1 = 0;
  protected override readonly crossAt = { x: 0, y: 0 };

  override onLoad(): void {
    const { homeBtnNode } = this;
    const hold = () => {
      this.isHolding = !this.isRuning;
    };
    homeBtnNode.on('touch-start', () => {
      hold();
      tremble(homeBtnNode, 1, () => this.isHolding);
    });
    homeBtnNode.on('touch-move', hold);
    onLift(homeBtnNode, () => {
      this.isHolding = false;
    });
  }

  /** A long press lights the screen for three seconds; the next one needs a new touch. */
  protected override tick(dt: number): void {
    if (this.isEnd) return;
    this.timer1 = this.isHolding || this.isRuning ? this.timer1 + dt : 0;
    if (this.timer1 <= (this.isRuning ? 3 : 1)) return;
    this.timer1 = 0;
    this.isHolding = false;
    this.isRuning = !this.isRuning;
    if (this.isRuning) this.playBtnSound();
    this.blackNode.active = !this.isRuning;
  }

  protected override right(): void {
    this.after(1, () => this.playRightAction());
  }
}

const ASLEEP: Shape = {
  draw: 'path',
  view: [90, 60],
  d: 'M8 14q11 11 22 0M60 14q11 11 22 0M33 38q12 10 24 0',
  fill: null,
  stroke: '#fff',
  line: 8,
};

export default level(
  velto_kfw_level318,
  {
    ask: '放下这台设备。',
    hint: '说的不是画里那台。',
    answer: '说的是你手里这台：把手机平放在桌上。',
    praise: '手机躺下了，你的眼睛也歇歇。',
  },
  [
    cloth('#d0dbf3'),
    ...phone([text('says', [0, 60], '不是我，\n是你手里\n那台！', 60)], { click: tap('onBtn', 1) }),
    since(thing('snore', [255, 290], 'zzz', 120), thing('asleep', [0, 130], ASLEEP, [170, 112])),
  ],
  { tick: [25, -74], hold: { gesture: 'FRONT', seconds: 0.5 } },
);
