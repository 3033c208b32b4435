import { scaleTo } from '../engine/actions.ts';
import { manyFingers } from '../engine/hands.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onPinch } from './forms/fingers.ts';
import { BossLevel, bossLevel } from './sets/boss.ts';

/** Either the hero grows, or his foe shrinks. */
export class velto_kfw_level355 extends BossLevel {
  isBig = false;
  private isSmall = false;

  override onLoad(): void {
    super.onLoad();
    manyFingers(this.node);
    this.hero.on('touch-move', (event: TouchEvent) => {
      event.stopPropagation();
      if (!this.only1 || this.isBig || !this.spread(event)) return;
      this.isBig = true;
      this.hero.run(scaleTo(0.5, 2));
    });
    onPinch(this.boss, (gap, before) => {
      if (!this.only1 || this.isSmall || Math.hypot(gap.x, gap.y) >= Math.hypot(before.x, before.y)) return;
      this.isSmall = true;
      this.boss.run(scaleTo(0.5, 0.4));
    });
  }

  protected override get bulletScale(): number {
    return this.isBig ? 2 : 1;
  }
  protected hit(scale: number): void {
    if (scale > 1 || this.isSmall) this.blast(this.boss);
  }
}

export default bossLevel(velto_kfw_level355, {
  ask: '打败',
  hint: '这点个头，炮弹也只有这么点。',
  answer: '用两根手指把英雄撑大，再按“发射”，炮弹也跟着变大。',
  praise: '块头不是问题，手指才是关键！',
});
