import { nodes } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { ConfirmLevel } from './forms/classic.ts';

const NUMBERS = [7, 2, 9, 6, 8];

/** A number may be taken more than once. */
export class velto_kfw_level27 extends ConfirmLevel {
  /** The numbers in the slots. */
  numNode = nodes('num');
  picks: number[] = [];

  onBtn(_event: unknown, data: string): void {
    if (!this.free || this.picks.length === this.numNode.length) return;
    this.playBtnSound();
    this.fill([...this.picks, NUMBERS[Number(data) - 1]]);
  }

  onTakeBack(_event: unknown, data: string): void {
    if (!this.free || !this.picks[Number(data)]) return;
    this.playBtnSound();
    this.fill(this.picks.filter((_, i) => i !== Number(data)));
  }

  private fill(picks: number[]): void {
    this.picks = picks;
    this.numNode.forEach((node, i) => {
      (node.get(Label) as Label).string = String(picks[i] ?? '');
    });
  }

  protected right(): boolean {
    return this.picks.length === this.numNode.length && this.picks.reduce((a, b) => a + b) === 10;
  }
}
