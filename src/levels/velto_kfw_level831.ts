import { call, delay, moveByX, scaleTo, sequence } from '../engine/actions.ts';
import { worldBox } from '../engine/boxes.ts';
import { knockOut } from './forms/animations.ts';
import { onPinch } from './forms/fingers.ts';
import { own, StepLevel } from './forms/steps.ts';

/** He always ducks a small fist. */
export class velto_kfw_level831 extends StepLevel {
  protected readonly steps = [own('spread', { sound: null }), own('hit', { sound: null, after: () => this.finish() })];
  /** The lane the hero stands in. */
  posIndex = 0;
  isPlaying = false;

  override onLoad(): void {
    super.onLoad();
    onPinch(
      this.thing('fistTouch'),
      ({ x, y }) => {
        if (Math.abs(x) <= 50 && Math.abs(y) <= 50) return;
        this.thing('fist').scale = 1.5;
        this.did('spread');
      },
      () => this.state === 0 && !this.isPlaying,
    );
  }

  private lane(to: number): void {
    this.playBtnSound();
    if (!this.open || this.isPlaying) return;
    this.posIndex = to;
    this.thing('fighter').y = to ? -65 : 65;
  }
  onUpBtn(): void {
    this.lane(0);
  }
  onDownBtn(): void {
    this.lane(1);
  }

  onAttackBtn(): void {
    if (!this.open || this.isPlaying) return;
    this.isPlaying = true;
    this.playBtnSound();
    const [fist, arm, monster] = ['fist', 'arm', 'monster'].map((name) => this.thing(name));
    monster.y = this.posIndex ? 65 : -65;
    arm.run(sequence(scaleTo(0.28, 4, 1), scaleTo(0.22, 1, 1)));
    fist.run(
      sequence(
        moveByX(0.28, 200),
        call(() => {
          if (this.state === 1 && worldBox(fist).touches(worldBox(monster))) this.did('hit');
        }),
        moveByX(0.22, -200),
        call(() => {
          this.isPlaying = false;
        }),
      ),
    );
  }

  private finish(): void {
    this.sound({ name: 'velto_kfw_boxing' });
    const [bang, monster] = [this.thing('bang'), this.thing('monster')];
    bang.y = monster.y;
    bang.active = true;
    monster.run(sequence(delay(0.1), knockOut()));
    this.after(1, () => {
      bang.active = false;
      this.playRightAction();
    });
  }
}
