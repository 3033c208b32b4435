import { fadeTo, scaleTo, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { CounterLevel } from './forms/numbers.ts';

export class velto_kfw_level711 extends CounterLevel {
  ship = node('closer');
  isScale = false;
  scaleNum = 0;
  protected readonly answer = 9;

  scaleBtn(): void {
    if (this.isEnd) return;
    this.clickMusic();
    this.look(!this.isScale);
  }

  private look(close: boolean): void {
    this.isScale = close;
    if (close) {
      this.scaleNum++;
      this.ship.scale = 0.3;
    }
    this.ship.run(spawn(scaleTo(0.3, close ? 1 : 0.3), fadeTo(0.1, close ? 255 : 0)));
  }

  protected override closing(done: () => void): void {
    if (!this.scaleNum) this.look(true);
    this.after(0.2, done);
  }
}
