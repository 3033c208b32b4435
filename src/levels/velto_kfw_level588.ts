import { call, delay, fadeTo, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** The moon comes out of the cloud; whoever sees all of it howls. */
export class velto_kfw_level588 extends DropLevel {
  moon = node();
  princeSprite = part(Sprite, 'item1');
  sunSpriteFrame: Look[] = ['prince', 'wolf'];
  isStart = false;
  /** The prince turns, and a cross plays. */
  isInit = false;
  protected override readonly ceiling = 350;
  protected override readonly movers = 1;
  protected override readonly targets = 1;

  protected override get blocked(): boolean {
    return this.isEnd || this.isFinsh || this.isInit;
  }

  override start(): void {
    this.after(0.5, () => {
      this.isStart = true;
    });
  }

  protected override tick(): void {
    if (!this.isStart || this.isEnd) return;
    this.moon.x++;
    this.follow();
    if (this.moon.x >= this.moon.width) this.turn();
  }
  private follow(): void {
    const place = this.mountainPos[this.last];
    place.pos = { x: this.moon.x, y: place.pos.y };
  }

  private turn(): void {
    const { node: prince } = this.princeSprite;
    this.isStart = false;
    this.isInit = true;
    prince.run(
      sequence(
        ...[150, 255, 150, 255].map((opacity) => fadeTo(0.2, opacity)),
        call(() => {
          this.princeSprite.look = this.sunSpriteFrame[1];
        }),
        delay(0.2),
        call(() => this.onBtn({ target: prince }, 2)),
      ),
    );
  }

  protected override released({ item, hits }: Release): void {
    if (!hits.length) return;
    this.isStart = false;
    this.isFinsh = true;
    this.onBtn({ target: item }, 0);
  }

  protected override right(): void {
    this.tickBy(this.bagArray[0], 50, -200);
  }

  override init(): void {
    this.isInit = false;
    this.jumpHome(0);
    this.princeSprite.look = this.sunSpriteFrame[0];
    this.moon.x = 0;
    this.follow();
    this.isStart = true;
  }
}
