import {
  delay,
  fadeIn,
  fadeOut,
  hide,
  moveTo,
  rotateBy,
  rotateTo,
  scaleTo,
  sequence,
  spawn,
} from '../engine/actions.ts';
import { onSwipe } from './forms/gestures.ts';
import { drop, FencedStepLevel, own } from './forms/steps.ts';

export class velto_kfw_level835 extends FencedStepLevel {
  protected override readonly drags = ['boat'];
  protected readonly steps = [
    drop('monster1', 'tree1', { show: ['tree1', 'monster2'], sound: null }),
    own('pull', { sound: null, after: () => this.fling() }),
  ];

  override onLoad(): void {
    super.onLoad();
    onSwipe(
      this.thing('tree1'),
      (way) => {
        if (way === 'down' || way === 'left') this.did('pull');
      },
      () => this.state === 1,
      30,
    );
  }

  /** Bent down, the tree lets go. */
  private fling(): void {
    const [tree, monster, star] = ['tree1', 'monster2', 'star'].map((name) => this.thing(name));
    tree.run(sequence(rotateTo(0.2, -35), rotateTo(0.1, 12), rotateTo(0.2, 0)));
    this.after(0.2, () => {
      this.sound({ name: 'velto_kfw_jump' });
      monster.run(sequence(spawn(moveTo(0.6, star.x, star.y), scaleTo(0.6, 0), rotateBy(0.6, 720)), hide()));
      star.active = true;
      star.opacity = 0;
      star.run(sequence(delay(1), fadeIn(0.1), delay(0.5), fadeOut(0.1)));
    });
    this.after(1.9, () => this.playRightAction());
  }
}
