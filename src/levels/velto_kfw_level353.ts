import { scaleTo, sequence, spawn, wobble } from '../engine/actions.ts';
import { BossLevel, bossLevel } from './sets/boss.ts';

export class velto_kfw_level353 extends BossLevel {
  bossHealth = 5;

  override onLoad(): void {
    super.onLoad();
    this.boss.on('touch-end', () => {
      if (!this.only1) return;
      this.bossHealth--;
      this.playBtnSound();
      this.boss.run(spawn(wobble(), sequence(scaleTo(0.05, 0.88), scaleTo(0.15, 1))));
      if (this.bossHealth <= 0) this.blast(this.boss);
    });
  }

  protected hit(): void {}
}

export default bossLevel(velto_kfw_level353, {
  ask: '打败',
  hint: '炮没用，手有用。',
  answer: '别开炮了，直接点大怪兽五下，打得它满地找牙。',
  praise: '拳头才是最好的大炮！',
});
