import { call, delay, jumpBy, moveBy, moveTo, rotateTo, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level696 extends DropLevel {
  plank = node();
  jumpAudio = clip('velto_kfw_jump');
  protected override readonly movers = 4;
  protected override readonly targets = 2;

  protected override released({ i, hits }: Release): void {
    this.clickMusic();
    if (i === 0 && hits.includes(5) && this.isFinsh) this.onBtn({}, 0);
    if (i !== 1) return;
    if (hits.includes(4)) {
      const { x, y } = this.initPos[4].pos;
      this.bagArray[1].run(moveTo(0.1, x, y));
      this.isFinsh = true;
    } else if (!hits.length) this.isFinsh = false;
  }

  protected override right(): void {
    const [pig, cat] = this.bagArray;
    const { x, y } = this.initPos[5].pos;
    pig.run(sequence(moveTo(0.1, x, y), moveBy(0.3, 0, -320)));
    this.plank.run(sequence(delay(0.2), rotateTo(0.2, -30)));
    cat.run(
      sequence(
        delay(0.2),
        call(() => this.sound(this.jumpAudio)),
        jumpBy(0.5, -750, 600, 100),
        call(() => this.playRightAction()),
      ),
    );
  }
}
