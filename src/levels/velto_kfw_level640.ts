import { fadeOut, moveTo, repeatForever, scaleTo, spawn } from '../engine/actions.ts';
import { clip, node, part } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { onPinch } from './forms/fingers.ts';

/** Two fingers side by side part the cloud. */
export class velto_kfw_level640 extends DropLevel {
  flowerSprite = part(Sprite, 'flower');
  flowerSpriteFrame = ['herb', 'tulip', 'blossom', 'hibiscus'];
  cloudSpriteFrame = 'fog';
  sunNode = node('sun');
  fallAudio = clip('velto_kfw_bloom');
  protected override readonly movers = 0;
  /** Two fingers were at it: whatever they did is an answer. */
  private pinched = false;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    onPinch(
      item,
      (gap) => {
        this.pinched = true;
        this.isFinsh = Math.abs(gap.x) > Math.abs(gap.y);
      },
      () => this.isMoving && !this.isEnd,
    );
  }

  protected override released({ item, i, tap }: Release): void {
    if (tap || this.pinched) this.onBtn({ target: item }, i);
    this.pinched = false;
  }

  protected override right(): void {
    const flower = this.flowerSprite.node;
    this.clickMusic();
    this.sunNode.run(repeatForever(scaleTo(0.2, 0.9), scaleTo(0.2, 1)));
    this.bagArray[0].children.slice(0, 2).forEach((half, i) => {
      this.relook(half, this.cloudSpriteFrame);
      half.run(spawn(moveTo(0.2, i ? 250 : -250, 0), fadeOut(0.4)));
    });
    this.after(0.2, () => this.sound(this.fallAudio));
    this.flowerSpriteFrame.forEach((frame, k) => {
      this.after(0.2 + 0.2 * k, () => {
        this.flowerSprite.look = frame;
      });
    });
    this.after(1, () => this.tickBy(flower));
  }
}
