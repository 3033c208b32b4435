import { repeatForever, rotateBy } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { ALL, DropLevel } from './forms/drop.ts';

/** Rubbing warms. */
export class velto_kfw_level522 extends DropLevel {
  light = node();
  face = part(Sprite, 'face');
  clothesSpriteFrame: Look = 'girl';
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly movers = ALL;
  protected override readonly targets = 1;
  protected override readonly wanted = null;

  override onLoad(): void {
    super.onLoad();
    this.light.run(repeatForever(rotateBy(10, 360)));
  }

  protected override step(i: number, by: Point): Point {
    return i === this.last ? { x: 0, y: 0 } : by;
  }

  protected override moved(_item: Node, i: number): void {
    if (i !== this.last || this.isFinsh) return;
    this.light.opacity += 3;
    if (this.light.opacity < 255) return;
    this.isMoving = false;
    this.isFinsh = true;
    this.face.look = this.clothesSpriteFrame;
    this.clickMusic();
    this.after(0.2, () => this.onBtn({}, 2));
  }
}
