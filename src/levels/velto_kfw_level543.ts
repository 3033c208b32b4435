import { call, delay, moveByY, scaleTo, sequence } from '../engine/actions.ts';
import { clip, node, part } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import type { Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';

/** The car is lower without air in its tyres. */
export class velto_kfw_level543 extends AutoLevel {
  car = node();
  carSprite = part(Sprite, 'carPicture');
  carSpriteFrame: Look = 'oncoming-automobile';
  boomPic1 = node('boom1');
  boomPic2 = node('boom2');
  boomAudio = clip('velto_kfw_boom');
  initPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.initPos = this.car.position;
  }

  clickBtn(_event: unknown, data: string): void {
    if (this.isEnd) return;
    if (sameData(data, 2)) this.puncture();
    this.car.run(
      sequence(
        delay(this.isFinsh ? 0.5 : 0),
        moveByY(0.4, 100),
        call(() => this.onBtn({ target: this.car }, 2)),
      ),
    );
  }

  private puncture(): void {
    this.isFinsh = true;
    for (const boom of [this.boomPic1, this.boomPic2]) {
      boom.scale = 0;
      boom.active = true;
      boom.run(sequence(scaleTo(0.2, 1), scaleTo(0.2, 0)));
    }
    this.carSprite.look = this.carSpriteFrame;
    this.sound(this.boomAudio);
  }

  protected override right(target: Node = this.car): void {
    this.tickBy(target, 25, -150);
  }
  override init(): void {
    if (!this.isEnd) this.car.position = this.initPos;
  }
}
