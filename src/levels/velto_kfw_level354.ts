import { moveTo } from '../engine/actions.ts';
import { distance } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { BossLevel, bossLevel } from './sets/boss.ts';

/** The two change sizes with their places: the shots come from a giant then. */
export class velto_kfw_level354 extends BossLevel {
  realHero!: Node;
  realBoss!: Node;
  private readonly targetDis = 200;
  protected readonly taunt = '小不点，打得着谁？';

  override onLoad(): void {
    super.onLoad();
    this.resizable();
    this.realHero = this.hero;
    this.realBoss = this.boss;
    this.click_event1(this.hero, this.boss);
    this.click_event1(this.boss, this.hero);
  }

  click_event1(item: Node, other: Node): void {
    const home = item.position;
    this.dragBy(item, () => {
      if (distance(item, other) >= this.targetDis) {
        item.run(moveTo(0.1, home.x, home.y));
        return;
      }
      this.swap();
    });
  }

  private swap(): void {
    const { hero, boss } = this;
    const [small, large] = [hero, boss].map((one) => one.get(Sprite) as Sprite);
    this.isBig = true;
    // From behind the hill.
    boss.zIndex = 1;
    this.realHero = boss;
    this.realBoss = hero;
    [small.look, large.look] = [large.look, small.look];
    hero.run(moveTo(0.2, 0, 130));
    boss.run(moveTo(0.2, 0, -110));
  }

  /** They change places once. */
  protected override get loose(): boolean {
    return this.only1 && !this.isBig;
  }
  protected override get from(): Node {
    return this.realHero;
  }
  protected override get to(): Node {
    return this.realBoss;
  }
}

export default bossLevel(velto_kfw_level354, {
  ask: '打败',
  hint: '它大你小，换一换就好了。',
  answer: '把英雄拖到怪兽身上，两个就换了大小，再按“发射”。',
  praise: '大小一换，输赢也换。',
});
