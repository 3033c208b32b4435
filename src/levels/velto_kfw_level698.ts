import { repeatForever, scaleTo } from '../engine/actions.ts';
import { node, nodes, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';

/** One call ends the party. */
export class velto_kfw_level698 extends AutoLevel {
  bagArray = nodes('party');
  womanSprite = part(Sprite, 'woman');
  womanSpriteFrame: Look = 'woman-gesturing-ok';
  phoneNode = node();
  numLabel = part(Label, 'dialled');
  phoneNum = '';
  protected override readonly rightId = 0;
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    for (const item of this.bagArray) item.run(repeatForever(scaleTo(0.2, 1.2), scaleTo(0.2, 1)));
  }

  showPhone(): void {
    this.clickMusic();
    this.phoneNode.active = !this.phoneNode.active;
  }

  /** A digit; "-1" deletes one, "10" calls. */
  numBtn(_event: unknown, data: string): void {
    if (this.isEnd) return;
    const key = Number(data);
    if (key === 10) {
      this.isFinsh = this.phoneNum === '110';
      this.onBtn({ target: this.numLabel.node }, 0);
    } else this.phoneNum = key < 0 ? this.phoneNum.slice(0, -1) : this.phoneNum + key;
    this.numLabel.string = this.phoneNum;
    this.clickMusic();
  }

  protected override right(): void {
    const { node } = this.womanSprite;
    this.womanSprite.look = this.womanSpriteFrame;
    for (const item of [...this.bagArray, this.phoneNode]) item.active = false;
    this.tickBy(node);
  }
}
