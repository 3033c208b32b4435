import { call, delay, fadeIn, fadeOut, hide, jumpBy, moveBy, rotateTo, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** A box, a match, a fuse, and down comes the mouse. */
export class velto_kfw_level653 extends DropLevel {
  ball = node();
  plank = node();
  mouse = node();
  fallAudio = clip('velto_kfw_smash');
  boxSpriteFrame!: Look;
  matchSpriteFrame!: Look;
  isOpen = false;
  isLit = false;
  /** The fuse burns. */
  isRuning = false;
  protected override readonly movers = 1;
  protected override readonly targets = ALL;

  protected override get blocked(): boolean {
    return this.isEnd || this.isRuning;
  }

  protected override moved(match: Node): void {
    if (this.isLit || !this.hits(0).includes(1)) return;
    this.isLit = true;
    this.clickMusic();
    this.relook(match.child(0), this.matchSpriteFrame);
  }

  protected override released({ item, i, tap, hits, start, end }: Release): void {
    this.clickMusic();
    if (i === 2 && !this.isOpen && start.y - end.y >= 30) {
      this.isOpen = true;
      this.relook(item, this.boxSpriteFrame);
      this.bagArray[0].active = true;
    } else if (i === 0 && this.isLit && hits.includes(3)) this.launch();
    else if (i && tap) this.onBtn({ target: item }, i);
  }

  private launch(): void {
    const [match, , , flash] = this.bagArray;
    const { ball, plank, mouse } = this;
    this.isRuning = true;
    match.run(sequence(fadeOut(0.1), hide()));
    flash.run(sequence(fadeIn(0.1), delay(0.2), fadeOut(0.2)));
    ball.run(fadeIn(0.1));
    ball.run(
      sequence(
        jumpBy(0.5, 200, 300, 300),
        fadeOut(0.1),
        call(() => {
          this.sound(this.fallAudio);
          plank.run(rotateTo(0.2, 30));
          mouse.run(
            sequence(
              moveBy(0.2, 90, -345),
              call(() => {
                this.isFinsh = true;
                this.onBtn({ target: mouse }, 0);
              }),
            ),
          );
        }),
      ),
    );
  }

  protected override right(): void {
    this.tickBy(this.mouse, 75, -100);
  }
}
