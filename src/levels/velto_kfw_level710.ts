import { jumpBy, rotateBy, spawn } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level710 extends CounterLevel {
  jarNode = node('jar');
  jarNode1 = node('shard1');
  jarNode2 = node('shard2');
  smashAudio = clip('velto_kfw_smash');
  clickNum = 0;
  protected readonly answer = 8;

  clickBtn(): void {
    if (this.isEnd) return;
    this.clickMusic();
    if (++this.clickNum > 2) this.smash();
  }

  private smash(): void {
    this.sound(this.smashAudio);
    this.jarNode.active = false;
    this.jarNode1.active = true;
    this.jarNode2.active = true;
    this.jarNode2.run(spawn(jumpBy(0.5, 100, 100, 100), rotateBy(0.5, 641)));
  }

  /** Whoever guessed sees it now. */
  protected override closing(done: () => void): void {
    if (!this.jarNode.active) {
      done();
      return;
    }
    this.smash();
    this.after(0.5, done);
  }
}
