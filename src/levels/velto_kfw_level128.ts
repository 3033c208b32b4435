import { delay, moveTo, rotateTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { digit } from './forms/matches.ts';
import { keypadLevel } from './forms/numbers.ts';
import { CREAM, cross, group, tap, thing } from './forms/scene.ts';
import { StickNumber } from './sets/sticks.ts';

const Y = 213;
/** Of the nought, and of the whole number. */
const MIDDLE = [-69, Y] as const;
/** 586 for whoever turns the phone: even larger. */
const UPSIDE_DOWN = '985';

export class velto_kfw_level128 extends StickNumber {
  answer = 909;
  sticks = node();
  private readonly spare = node('8-upperRight');

  private get turned(): boolean {
    return this.countLabel.string === UPSIDE_DOWN;
  }
  protected override right(): boolean {
    return super.right() || this.turned;
  }

  override showRun(): void {
    if (!this.turned) {
      super.showRun();
      return;
    }
    const [x, y] = MIDDLE;
    this.spare.run(spawn(moveTo(0.8, x, y), rotateTo(0.8, 90)));
    this.sticks.run(sequence(delay(1), spawn(rotateTo(0.8, 180), moveTo(0.8, x, 170 + y))));
    this.after(2, () => this.playRightAction());
  }
}

export default keypadLevel(
  velto_kfw_level128,
  {
    ask: '只移动一根火柴，\n最大能变成哪个三位数？',
    hint: '8 瘦一点，5 胖一点。',
    answer: '从 8 的左下角拿一根，补到 5 的右上角。输入 909，按“确定”。',
    praise: '火柴：被你挪来挪去，我都上火了。',
  },
  [
    thing('tray', [0, 170], { draw: 'box', fill: CREAM }, [620, 290], { click: tap('playFalseAction') }),
    group(
      'sticks',
      [69, Y - 256],
      [...digit(5, [-239, Y]), ...digit(0, MIDDLE), ...digit(8, [101, Y], { lowerLeft: 'match' })],
    ),
    cross('wrong1', [0, 170]),
  ],
);
