import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { digit } from './forms/matches.ts';
import { ConfirmNumber, keypadLevel } from './forms/numbers.ts';
import { CREAM, cross, group, tap, thing } from './forms/scene.ts';

/** Crosses hold nothing up here. */
export class velto_kfw_level128 extends ConfirmNumber {
  /** What moves. */
  matchNode = nodes('match');
  override answer: number = 909;

  protected override miss(cross = this.wrongNode): void {
    this.crossOut(cross, { after: () => this.init() });
  }

  protected override solve(): void {
    this.only1 = false;
    this.showRun();
  }

  showRun(): void {
    this.matchNode[0].run(
      sequence(
        moveTo(1, -189, 263),
        call(() => this.notifyGameSuccess1()),
        delay(0.1),
        call(() => this.playRightAction()),
      ),
    );
  }
}

const Y = 213;

export default keypadLevel(
  velto_kfw_level128,
  {
    ask: '只移动一根火柴，\n最大能变成几？',
    hint: '8 瘦一点，5 胖一点。',
    answer: '从 8 的左下角拿一根，补到 5 的右上角，变成 909。',
    praise: '火柴玩得好，晚上别尿床。',
  },
  [
    thing('tray', [0, 170], { draw: 'box', fill: CREAM }, [620, 290], { click: tap('playFalseAction') }),
    group(
      'sticks',
      [69, Y - 256],
      [...digit(5, [-239, Y]), ...digit(0, [-69, Y]), ...digit(8, [101, Y], { lowerLeft: 'match' })],
    ),
    cross('wrong1', [0, 170]),
  ],
);
