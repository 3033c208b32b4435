import { nodes } from '../engine/bindings.ts';
import { ConfirmLevel } from './forms/classic.ts';

/** Windows that are lit, besides the last row. */
const PATTERNS = ['1,4,10', '2,4,9', '1,2,12'];

export class velto_kfw_level114 extends ConfirmLevel {
  circle = nodes('c');
  btnState = Array.from({ length: 16 }, (_, i) => Number(i > 11));

  onBtn(_event: unknown, data: string): void {
    if (!this.only1) return;
    this.playBtnSound();
    const i = Number(data) - 1;
    if (i < 12) this.light(i, 1 - this.btnState[i]);
  }

  private light(i: number, on: number): void {
    this.btnState[i] = on;
    this.circle[i].active = on === 1;
  }

  protected right(): boolean {
    const lit = this.btnState.slice(0, 12).flatMap((on, i) => (on ? [i + 1] : []));
    return PATTERNS.includes(lit.join());
  }

  /** All lights go out; nothing waits for the cross. */
  protected override miss(): void {
    for (let i = 0; i < 12; i++) this.light(i, 0);
    this.crossOut(this.wrongNode);
  }
}
