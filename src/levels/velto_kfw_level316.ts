import { nodes, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { showBy } from './forms/posture.ts';

export class velto_kfw_level316 extends AutoLevel {
  faceNodeArray = nodes('face');
  grilSpriteArray = [part(Sprite, 'girl1'), part(Sprite, 'girl2'), part(Sprite, 'girl3')];
  grilSpriteFrameArray: Look[] = ['woman', 'woman-bald'];

  override onLoad(): void {
    super.onLoad();
    showBy(this, 'HANDSTAND', 0.5, () => this.reloading());
  }

  /** Upside down, one of them loses her wig. */
  reloading(): void {
    this.isFinsh = true;
    for (const face of this.faceNodeArray) face.active = false;
    this.grilSpriteArray.forEach((girl, i) => {
      girl.look = this.grilSpriteFrameArray[i === 1 ? 1 : 0];
    });
  }

  protected override autoSolve(): void {
    this.reloading();
  }
  protected override right(target?: Node): void {
    this.playRightAction(target);
  }
}
