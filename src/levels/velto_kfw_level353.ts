import { BossLevel } from './sets/boss.ts';

export class velto_kfw_level353 extends BossLevel {
  bossHealth = 5;

  override onLoad(): void {
    super.onLoad();
    this.boss.on('touch-end', () => {
      if (!this.only1) return;
      this.bossHealth--;
      this.playBtnSound();
      if (this.bossHealth <= 0) this.blast(this.boss);
    });
  }

  protected hit(): void {}
}
