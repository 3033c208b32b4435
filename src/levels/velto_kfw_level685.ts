import { call, moveTo, sequence } from '../engine/actions.ts';
import { part } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import { Sprite } from '../engine/sprite.ts';
import { TrialLevel } from './forms/drop.ts';
import { allTouched } from './forms/gestures.ts';

/** Two fingers hold the mouth open, a third one leads the hand. */
export class velto_kfw_level685 extends TrialLevel {
  crocodile = part(Sprite);
  crocodileSpriteFrame = ['own/croc-open', 'own/croc-bite'];
  private held = () => false;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly movers = 1;
  protected override readonly targets = 2;

  override onLoad(): void {
    super.onLoad();
    this.held = allTouched(this.bagArray.slice(1, 3));
  }

  protected override step(_i: number, { x }: Point): Point {
    return { x, y: 0 };
  }

  protected override moved(): void {
    const hits = this.hits(0);
    const wallet = this.bagArray[4];
    const bitten = hits.includes(3) && !this.held();
    if (!bitten && !hits.includes(4)) return;
    this.isMoving = false;
    this.isFinsh = !bitten;
    if (bitten) this.crocodile.look = this.crocodileSpriteFrame[1];
    this.onBtn({ target: wallet }, 0);
  }
  protected override released(): void {}

  protected override right(): void {
    const [hand, , , , wallet] = this.bagArray;
    const { x, y } = this.initPos[0].pos;
    hand.run(moveTo(0.3, x, y));
    wallet.run(
      sequence(
        moveTo(0.3, x + hand.width / 2 - 20, y),
        call(() => this.tickBy(wallet)),
      ),
    );
  }
  override init(): void {
    super.init();
    this.crocodile.look = this.crocodileSpriteFrame[0];
  }
}
