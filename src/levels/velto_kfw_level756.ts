import { node, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { own, press, type Step, StepLevel } from './forms/steps.ts';

/** In the wind every hair can be counted. */
export class velto_kfw_level756 extends StepLevel {
  wrongNode1 = node('wrong');
  countLabel = part(Label, 'count');
  protected override readonly decoy = 'razor';
  protected readonly answer: number = 5;
  protected override readonly steps: Step[] = [
    press('fan', { hide: ['fan1', 'mermaid1'], show: ['fan2', 'mermaid2'] }),
    own('count', { sound: null }),
  ];

  private write(count: number): void {
    if (!this.open) return;
    this.playBtnSound();
    this.countLabel.string = String(Math.max(0, count));
  }
  onMinusBtn(): void {
    this.write(Number(this.countLabel.string) - 1);
  }
  onAddBtn(): void {
    this.write(Number(this.countLabel.string) + 1);
  }
  onClearBtn(): void {
    this.write(0);
  }

  onOkBtn(): void {
    if (!this.open) return;
    if (this.countLabel.string === String(this.answer) && this.did('count')) return;
    this.crossOut(this.wrongNode, { silent: true });
  }
}
