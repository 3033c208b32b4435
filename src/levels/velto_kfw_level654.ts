import { call, jumpBy, moveBy, moveTo, repeatForever, rotateTo, scaleTo, spawn } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** A bone for an angry dog. */
export class velto_kfw_level654 extends DropLevel {
  womanSprite = part(Sprite, 'child');
  sound1 = node();
  sound2 = node();
  slopeSpriteFrame = 'hole';
  dogSpriteFrame = 'own/dog-glad';
  womaneSpriteFrame = 'baby';
  protected override readonly rightId = 1;
  protected override readonly movers = 2;
  protected override readonly targets = ALL;

  override onLoad(): void {
    super.onLoad();
    this.bark(this.sound1, 30, 1);
    this.after(0.15, () => this.bark(this.sound2, -30, -1));
  }

  private bark(wave: Node, rise: number, way: number): void {
    const { position } = wave;
    const again = call(() => {
      wave.position = position;
      wave.scale = 0;
    });
    wave.run(repeatForever(spawn(moveBy(1, 100, rise), scaleTo(0.3, 1, way)), again));
  }

  protected override released({ item, i, tap, hits }: Release): void {
    this.clickMusic();
    if (i === 0 && hits.includes(2)) this.dig(item);
    else if (i === 1 && hits.includes(3)) this.feed(item);
    if (tap || this.isFinsh) this.onBtn({ target: item }, i);
  }

  private dig(pick: Node): void {
    const [, bone, ground] = this.bagArray;
    pick.active = false;
    this.relook(ground.child(0), this.slopeSpriteFrame);
    bone.scale = 0;
    bone.active = true;
    bone.run(spawn(jumpBy(0.3, 50, 50, 100), scaleTo(0.1, 1)));
    this.after(0.3, () => {
      this.mountainPos[1].pos = bone.position;
    });
  }

  private feed(bone: Node): void {
    const dog = this.bagArray[3];
    dog.children.forEach((part, i) => {
      if (i < 2) part.active = false;
      else this.relook(part, this.dogSpriteFrame);
    });
    for (const wave of [this.sound1, this.sound2]) wave.active = false;
    this.womanSprite.look = this.womaneSpriteFrame;
    (this.womanSprite.node.child(0) as Node).active = true;
    bone.run(spawn(rotateTo(0.1, -60), moveTo(0.1, dog.x + 60, dog.y - 60)));
    this.isFinsh = true;
  }

  protected override right(bone: Node = this.bagArray[1]): void {
    this.tickBy(bone);
  }
}
