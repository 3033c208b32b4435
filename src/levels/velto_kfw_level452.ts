import { call, moveTo, repeat, rotateTo, scaleTo, sequence } from '../engine/actions.ts';
import { clip, node, nodes } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, meets, within } from './forms/carry.ts';
import { swellWith } from './forms/gestures.ts';

/** A chick that says so much. */
export const cheep = (times: number): Look => ({
  draw: 'layers',
  layers: [
    { look: 'baby-chick', size: [150, 150], at: [0, -25] },
    { look: { draw: 'text', lines: [times ? `${'叽'.repeat(times)}！` : ''], size: 44 }, size: [200, 56], at: [0, 72] },
  ],
});

/** A chick in the grass. Out of it, and tapped twice three times, it is loud enough for its mother. */
export class velto_kfw_level452 extends AutoLevel {
  chick = node();
  bagArray = nodes('bush');
  hen = node();
  /** Louder each time. */
  chickenSprirteFrame = [1, 2, 3].map(cheep);
  chickenAudio = clip('velto_kfw_hen');
  /** Double taps so far. */
  finshNum = 0;
  /** It was let go where nothing hides it. */
  isClick = false;
  /** When the last single tap was. */
  private tapped = Number.NEGATIVE_INFINITY;

  override onLoad(): void {
    super.onLoad();
    this.hen.x = -(screen.width + this.hen.width) / 2;
    this.setUpTouch(this.chick);
  }

  setUpTouch(chick: Node): void {
    const place = chick.siblingIndex;
    swellWith(chick, [chick], () => !this.isEnd);
    chick.on('touch-start', () => {
      if (!this.isEnd) chick.siblingIndex = 999;
    });
    carry(this, chick, {
      step: within(),
      lifted: (tap) => {
        if (this.isEnd) return;
        this.clickMusic();
        if (!this.isClick) {
          this.isClick = !this.bagArray.some((bush) => meets(chick, bush, 0.5));
          if (!this.isClick) chick.siblingIndex = place;
        } else if (tap) this.tap();
      },
    });
  }

  private tap(): void {
    if (this.timer - this.tapped > 1) {
      this.tapped = this.timer;
      return;
    }
    this.tapped = Number.NEGATIVE_INFINITY;
    this.relook(this.chick, this.chickenSprirteFrame[this.finshNum++]);
    if (this.finshNum === this.chickenSprirteFrame.length) this.autoSolve();
  }

  protected override right(): void {
    const { hen } = this;
    this.sound(this.chickenAudio);
    hen.rotation = -30;
    hen.run(
      sequence(
        moveTo(0.2, -screen.width / 2 + 60, 0),
        rotateTo(0.1, 0),
        repeat(3, scaleTo(0.2, 1.1), scaleTo(0.1, 1)),
        call(() => this.playRightAction()),
      ),
    );
  }
}
