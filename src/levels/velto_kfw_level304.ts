import { fadeOut, scaleTo } from '../engine/actions.ts';
import { clip, part } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { onPinch } from './forms/fingers.ts';
import { onLift, touched } from './forms/gestures.ts';
import { level, thing } from './forms/scene.ts';

/** Either will do: what bursts was a balloon. */
export class velto_kfw_level304 extends AutoLevel {
  bookSprite = [part(Sprite, 'item1'), part(Sprite, 'book')];
  bookSpriteFrame: Look[] = ['balloon', 'collision'];
  boomAudio = clip('velto_kfw_boom');
  protected override readonly pause = 1.5;

  private held: (() => boolean)[] = [];

  override onLoad(): void {
    super.onLoad();
    this.held = this.bookSprite.map(({ node }) => touched(node));
    for (const balloon of this.bookSprite) {
      const { node } = balloon;
      onPinch(node, (gap, before) => {
        if (!this.isEnd) this.stretch(node, gap, before);
      });
      onLift(node, () => {
        if (this.isEnd) return;
        if (node.scale >= 1.5) this.burst(balloon);
        else {
          // Each touch is a breath.
          node.run(scaleTo(0.2, node.scale + 0.15));
          this.onBtn({ target: node }, 1);
        }
      });
    }
  }

  /** A finger that stays blows it up, too. */
  protected override tick(dt: number): void {
    this.bookSprite.forEach((balloon, i) => {
      if (this.isEnd || !this.held[i]()) return;
      balloon.node.scale += 0.35 * dt;
      if (balloon.node.scale >= 2) this.burst(balloon);
    });
  }

  private stretch(balloon: Node, gap: Point, before: Point): void {
    const across = Math.abs(gap.x) > Math.abs(gap.y);
    const [now, then] = across ? [gap.x, before.x] : [gap.y, before.y];
    const scale = now ? ((2 * now - then) / now) * balloon.scale : balloon.scale;
    balloon.scale = Math.min(2, Math.max(0.5, scale));
  }

  private burst(balloon: Sprite): void {
    balloon.look = this.bookSpriteFrame[1];
    this.sound(this.boomAudio);
    balloon.node.run(fadeOut(0.5));
    this.isFinsh = true;
    this.onBtn({ target: balloon.node }, this.rightId);
  }

  protected override autoSolve(): void {
    this.burst(this.bookSprite[1]);
  }
  protected override right(balloon: Node): void {
    this.playRightAction(this.node, balloon.position);
  }
}

export default level(
  velto_kfw_level304,
  {
    ask: '哪个是气球？',
    hint: '再吹大一点，会怎样？',
    answer: '按住一个气球别松手，让它越吹越大，“砰”一声爆掉的就是。',
    praise: '售后提醒：爆了不退。',
  },
  [thing('item1', [-190, 40], 'balloon', 320), thing('book', [190, 40], 'balloon', 320)],
);
