import { node, nodes, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Look } from '../engine/look/textures.ts';
import { GREEN, level, text, thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** So many seconds too soon a press still means the light that comes. */
const EARLY = 0.15;

/** One of them is lit for a moment only. */
export class velto_kfw_level266 extends TouchLevel {
  bulbGroup = nodes('bulb');
  greenLongBtn = node('button');
  btnLabel = part(Label, 'button/text');
  onState: Look = 'light-bulb';
  offState: Look = 'own/bulb-off';
  isStart = false;
  curIndex = -1;
  nextIndex = 0;
  targetIndex = 2;
  /** Seconds before each one lights. */
  timeDurations = [0.3, 0.3, 0.3, 0.1, 0.3];
  /** The wanted one has just gone out: whoever pressed on seeing it is a little late. */
  private justMissed = false;
  /** When the next one lights. */
  private due = 0;

  override onLoad(): void {
    this.decoys(...this.bulbGroup);
    this.greenLongBtn.on('touch-end', () => {
      if (!this.only1) return;
      this.isStart = !this.isStart;
      this.btnLabel.string = this.isStart ? '停止' : '开始';
      if (this.isStart) {
        this.playBtnSound();
        this.turningAnim();
      } else this.stop();
    });
  }

  private light(i: number, look: Look): void {
    if (i >= 0) this.relook(this.bulbGroup[i], look);
  }

  turningAnim(): void {
    const pause = this.timeDurations[this.nextIndex];
    this.due = this.timer + pause;
    this.after(pause, () => {
      if (!this.isStart) return;
      this.light(this.curIndex, this.offState);
      this.justMissed = this.curIndex === this.targetIndex;
      if (this.justMissed) {
        this.after(0.2, () => {
          this.justMissed = false;
        });
      }
      this.curIndex = this.nextIndex;
      this.light(this.curIndex, this.onState);
      this.nextIndex = (this.nextIndex + 1) % this.bulbGroup.length;
      this.turningAnim();
    });
  }

  private stop(): void {
    this.cancel();
    const comes = this.nextIndex === this.targetIndex && this.due - this.timer < EARLY;
    if (this.justMissed || comes) {
      this.light(this.curIndex, this.offState);
      this.curIndex = this.targetIndex;
      this.light(this.curIndex, this.onState);
    }
    if (this.curIndex === this.targetIndex) this.playRightAction();
    else if (this.curIndex >= 0) this.onBtn(this.bulbGroup[this.curIndex]);
  }
}

const SPOTS: readonly (readonly [number, number])[] = [
  [-280, 40],
  [-145, 190],
  [0, 250],
  [145, 190],
  [280, 40],
];

export default level(
  velto_kfw_level266,
  {
    ask: '让灯停在第 3 个灯泡上！',
    hint: '它一闪就过，要抢先按。',
    answer: '第 3 个只亮 0.1 秒。第 2 个快灭的时候，就按“停止”。',
    praise: '这手速，抢红包没输过吧？',
  },
  [
    ...SPOTS.map((at, i) =>
      thing(`bulb${i + 1}`, at, 'own/bulb-off', 190, { children: [text('number', [0, -124], String(i + 1), 54)] }),
    ),
    thing('button', [0, -230], { draw: 'box', fill: GREEN }, [320, 120], {
      children: [text('text', [0, 0], '开始', 52)],
    }),
  ],
  { tick: [0, 60] },
);
