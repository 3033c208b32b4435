import { nodes } from '../engine/bindings.ts';
import { OneCrossLevel } from './forms/classic.ts';

/** Held from both ends, the pillar is square and round at once. */
export class velto_kfw_level225 extends OneCrossLevel {
  btnNode = nodes('hold');
  private readonly held = [false, false];
  private since = 0;

  override onLoad(): void {
    this.btnNode.forEach((end, i) => {
      const hold = (on: boolean) => () => {
        this.held[i] = on;
      };
      end.on('touch-start', hold(true));
      end.on('touch-move', hold(true));
      end.on('touch-end', hold(false));
      end.on('touch-cancel', hold(false));
    });
  }

  protected override tick(dt: number): void {
    this.since += dt;
    if (this.since <= 0.05) return;
    this.since = 0;
    if (this.only1 && this.held.every((on) => on)) this.solve();
  }
}
