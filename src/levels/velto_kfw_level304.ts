import { fadeOut } from '../engine/actions.ts';
import { clip, part } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { onPinch } from './forms/fingers.ts';
import { onLift } from './forms/gestures.ts';
import { level, tap, thing } from './forms/scene.ts';

export class velto_kfw_level304 extends AutoLevel {
  bookSprite = part(Sprite, 'book');
  bookSpriteFrame: Look[] = ['balloon', 'collision'];
  boomAudio = clip('velto_kfw_boom');
  protected override readonly pause = 1.5;
  private big = false;

  override onLoad(): void {
    super.onLoad();
    const thing = this.bookSprite.node;
    onPinch(thing, (gap, before) => this.stretch(gap, before));
    onLift(thing, () => {
      if (this.big) this.burst();
      this.onBtn({ target: thing }, 2);
    });
  }

  private stretch(gap: Point, before: Point): void {
    const { node } = this.bookSprite;
    const across = Math.abs(gap.x) > Math.abs(gap.y);
    const [now, then] = across ? [gap.x, before.x] : [gap.y, before.y];
    const scale = now ? ((2 * now - then) / now) * node.scale : node.scale;
    node.scale = Math.min(2, across ? scale : Math.max(0.1, scale));
    this.big = node.scale >= 1.5;
    this.isFinsh = this.big;
  }

  private burst(): void {
    this.bookSprite.look = this.bookSpriteFrame[1];
    this.sound(this.boomAudio);
    this.bookSprite.node.run(fadeOut(0.5));
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.burst();
    this.onBtn({ target: this.bookSprite.node }, 2);
  }
  protected override right(): void {
    this.playRightAction(this.node, this.bookSprite.node.position);
  }
}

export default level(
  velto_kfw_level304,
  {
    ask: '哪个是气球？',
    hint: '气球最怕什么？',
    answer: '用两根手指把它撑大，会“砰”一声爆掉的才是气球。',
    praise: '售后提醒：爆了不退。',
  },
  [thing('item1', [-210, 40], 'balloon', 320, { click: tap('onBtn', 1) }), thing('book', [170, 40], 'balloon', 320)],
);
