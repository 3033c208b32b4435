// Hair is counted once the wind has shown it.

import { node, part } from '../../engine/bindings.ts';
import { Label } from '../../engine/label.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import { numberIn } from '../forms/numbers.ts';
import { group, thing } from '../forms/scene.ts';
import { own, press, type Step, StepLevel } from '../forms/steps.ts';

export const hair = (name: string, lines: readonly (readonly (readonly [number, number])[])[]): NodeData =>
  group(
    name,
    [0, 0],
    lines.map((points, i) =>
      thing(`${name}${i}`, [0, 90], { draw: 'line', points, stroke: '#e76f51', line: 9, round: true }, [560, 420]),
    ),
  );

export abstract class HairCount extends StepLevel {
  wrongNode1 = node('wrong');
  countLabel = part(Label, 'count');
  protected abstract readonly answer: number;
  protected override readonly decoy = 'razor';
  /** A sharp eye counts them without any wind. */
  protected readonly countable: boolean = true;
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
    this.write(numberIn(this.countLabel) - 1);
  }
  onAddBtn(): void {
    this.write(numberIn(this.countLabel) + 1);
  }
  onClearBtn(): void {
    this.write(0);
  }

  onOkBtn(): void {
    if (!this.open) return;
    if (this.countLabel.string === String(this.answer)) {
      if (this.countable) this.did('fan');
      if (this.did('count')) return;
    }
    this.crossOut(this.wrongNode, { silent: true });
  }
}
