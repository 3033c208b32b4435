import {
  call,
  fadeOut,
  jumpBy,
  moveBy,
  moveTo,
  repeatForever,
  rotateTo,
  scaleTo,
  sequence,
  spawn,
} from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** A cup on the head opens a mouth. */
export class velto_kfw_level692 extends DropLevel {
  cup = node();
  nail = node();
  plank = node();
  womanSpriteFrame = 'own/woman-ouch';
  /** The cup falls. */
  isRuning = false;
  protected override readonly movers = 1;
  protected override readonly targets = 1;
  protected override readonly wanted = null;

  override onLoad(): void {
    super.onLoad();
    const steam = this.bagArray[0].child(1) as Node;
    const { y } = steam;
    const again = call(() => {
      steam.y = y;
      steam.opacity = 255;
    });
    steam.run(repeatForever(spawn(moveBy(1, 0, 50), fadeOut(1)), again));
  }

  protected override get blocked(): boolean {
    return this.isEnd || this.isRuning;
  }

  protected override released(release: Release): void {
    if (release.hits.length) super.released(release);
    else {
      this.clickMusic();
      this.slideHome(release.i);
    }
  }

  clickBtn(): void {
    if (this.blocked || this.isFinsh) return;
    this.isRuning = true;
    this.clickMusic();
    this.nail.active = false;
    this.plank.run(rotateTo(0.1, 20));
    this.cup.run(
      sequence(
        jumpBy(0.5, 100, -380, 30),
        call(() => {
          this.relook(this.bagArray[1].child(0), this.womanSpriteFrame);
          this.isFinsh = true;
          this.isRuning = false;
          this.clickMusic();
        }),
      ),
    );
  }

  protected override right(): void {
    const [bowl] = this.bagArray;
    const target = this.bagArray[this.last];
    bowl.run(
      sequence(
        spawn(moveTo(0.2, 130, -150), scaleTo(0.2, 0.7)),
        call(() => {
          (bowl.child(1) as Node).active = false;
          bowl.child(0)?.run(fadeOut(0.2));
        }),
        rotateTo(0.2, 15),
        call(() => this.tickBy(target)),
      ),
    );
  }
}
