import { delay, moveByX, moveTo, repeatForever, scaleTo, sequence } from '../engine/actions.ts';
import { drop, press, StepLevel } from './forms/steps.ts';

export class velto_kfw_level829 extends StepLevel {
  protected override readonly decoy = 'battery';
  protected override readonly drags = ['powerBank', 'fan1'];
  protected readonly steps = [
    press('fan', {
      hide: 'fan1',
      show: 'fan2',
      after: () => this.thing('fan2').run(repeatForever(scaleTo(0.2, 1.2), scaleTo(0.2, 1))),
    }),
    drop('fan2', ['pos', 'cloud'], { show: ['fan2', 'cloud'], after: () => this.charge() }),
  ];

  /** Sun, panel, battery, one after another. */
  private charge(): void {
    const [fan, cloud, sun, energy] = ['fan2', 'cloud', 'sun', 'energy'].map((name) => this.thing(name));
    const { x, y } = this.thing('pos');
    fan.run(moveTo(0.1, x, y));
    cloud.run(sequence(delay(0.1), moveByX(0.2, 500)));
    this.after(0.5, () => {
      sun.run(repeatForever(scaleTo(0.3, 1.2), scaleTo(0.3, 1)));
      this.sound({ name: 'velto_kfw_bloom' });
      energy.run(sequence(delay(0.4), scaleTo(0.5, 1, 1)));
    });
    this.after(1.9, () => this.playRightAction());
  }
}
