import { call, delay, jumpBy, moveBy, repeatForever, sequence } from '../engine/actions.ts';
import { clip, nodes, part } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry } from './forms/carry.ts';
import { swellWith } from './forms/gestures.ts';

const HIGH = 70;
const LOW = -17;
/** The post stands that much below the bar. */
const FOOT = 97;
const RABBIT: Look[] = [-2, -16].map((rotation) => ({
  draw: 'layers',
  layers: [{ look: 'rabbit', size: [150, 150], flip: true, rotation }],
}));

/** The bar of the hurdle can be pulled down. */
export class velto_kfw_level599 extends AutoLevel {
  trophySprite = part(Sprite, 'rabbit');
  trophySpriteFrame = RABBIT;
  /** Standing, and knocked down. */
  handrailArray = nodes('hurdle');
  jumpAudio = clip('velto_kfw_jump');
  /** From the press to the end of a cross. */
  isRuning = false;
  rabbitPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    const [hurdle] = this.handrailArray;
    this.rabbitPos = this.trophySprite.node.position;
    swellWith(hurdle, [hurdle], () => !this.isEnd);
    carry(this, hurdle, {
      step: ({ position }, { y }) => {
        if (!this.isEnd) this.setBar((hurdle.child(1) as Node).y + y);
        return position;
      },
      lifted: () => {
        if (!this.isEnd) this.clickMusic();
      },
    });
  }

  private setBar(to: number): void {
    const [post, bar] = this.handrailArray[0].children;
    bar.y = Math.min(HIGH, Math.max(LOW, to));
    post.height = bar.y + FOOT;
    this.isFinsh = bar.y <= 0;
  }

  clickBtn(): void {
    if (this.isRuning) return;
    this.clickMusic();
    this.isRuning = true;
    const { node: rabbit } = this.trophySprite;
    const frame = (i: number) =>
      call(() => {
        this.trophySprite.look = this.trophySpriteFrame[i];
      });
    rabbit.run(repeatForever(delay(0.1), frame(1), delay(0.1), frame(0)));
    this.after(0.3, () => this.sound(this.jumpAudio));
    rabbit.run(
      sequence(
        moveBy(0.3, 250, 0),
        jumpBy(0.5, this.isFinsh ? 250 : 50, 0, 150),
        call(() => {
          rabbit.stopAllActions();
          this.trophySprite.look = this.trophySpriteFrame[0];
          this.onBtn({ target: rabbit }, 2);
        }),
      ),
    );
    if (!this.isFinsh) this.after(0.65, () => this.stand(false));
  }

  private stand(up: boolean): void {
    this.handrailArray.forEach((hurdle, i) => {
      hurdle.active = up === !i;
    });
  }

  protected override right(): void {
    this.tickBy(this.handrailArray[0], 25, -250);
  }

  override init(): void {
    this.trophySprite.node.position = this.rabbitPos;
    this.stand(true);
    this.setBar(HIGH);
    this.isRuning = false;
  }
}
