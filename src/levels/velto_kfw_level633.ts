import { call, fadeTo, jumpBy, moveBy, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { clip } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level633 extends DropLevel {
  eatAudio = clip('velto_kfw_star');
  /** In the middle of a hop. */
  isRuning = false;
  /** One hop nearer to the edge. */
  isJump = false;
  protected override readonly raise = false;

  protected override released({ item, i, hits }: Release): void {
    if (i === 0 && hits.length) {
      item.active = false;
      this.isFinsh = true;
      this.onBtn({ target: item }, 0);
      this.sound(this.eatAudio);
      return;
    }
    this.clickMusic();
    if (i === 0) this.slideHome(0);
  }

  goBtn(): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.clickMusic();
    this.isJump = !this.isJump;
    const cat = this.bagArray[1];
    const landed = call(() => {
      this.isRuning = false;
      this.mountainPos[1].pos = cat.position;
    });
    if (this.isJump) cat.run(sequence(jumpBy(0.3, 120, 0, 50), landed));
    else cat.run(sequence(scaleTo(0.1, -1, 1), jumpBy(0.3, -120, 0, 50), scaleTo(0.1, 1, 1), landed));
  }

  protected override right(): void {
    const cat = this.bagArray[1];
    this.clickMusic();
    cat.stopAllActions();
    cat.position = this.mountainPos[1].pos;
    cat.run(
      sequence(
        ...[150, 250, 150, 255].map((opacity) => fadeTo(0.1, opacity)),
        spawn(scaleTo(0.3, 1.5, 1.4), moveBy(0, 0, 40)),
        spawn(jumpBy(0.5, 400, 0, 100), scaleTo(0.1, 1.5)),
        call(() => this.tickBy(cat, 50, -150)),
      ),
    );
  }
}
