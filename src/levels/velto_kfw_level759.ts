import { moveBy, rotateBy, spawn } from '../engine/actions.ts';
import { own, press } from './forms/steps.ts';
import { velto_kfw_level756 } from './velto_kfw_level756.ts';

/** And then none. */
export class velto_kfw_level759 extends velto_kfw_level756 {
  protected override readonly answer = 0;
  protected override readonly steps = [
    press('fan', { hide: ['fan1', 'mermaid1'], show: ['fan2', 'mermaid2'] }),
    press('storm', { hide: 'fan2', show: 'fan3', after: () => this.blowAway() }),
    own('count', { sound: null }),
  ];

  private blowAway(): void {
    this.thing('hair').run(spawn(moveBy(0.2, 500, 20), rotateBy(0.2, 300)));
  }
}
