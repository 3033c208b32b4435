import { keyIcon } from './forms/host.ts';
import { drop, StepLevel } from './forms/steps.ts';

/** The key that opens it is the player's own. */
export class velto_kfw_level827 extends StepLevel {
  protected override readonly decoy = 'extinguisher';
  protected override readonly drags = ['basin', 'axe'];
  protected readonly steps = [drop('key', 'door1', { show: 'end', sound: null })];

  override start(): void {
    const icon = keyIcon(this.node);
    if (!icon) return;
    this.thing('key').position = icon;
    this.posList.set('key', icon);
  }
}
