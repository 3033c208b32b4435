import { node, part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import { ClassicLevel } from './forms/classic.ts';

/** The record is a medal, and it breaks. */
export class velto_kfw_level77 extends ClassicLevel {
  img1 = node();
  img2 = node();
  img3 = node();
  img4 = node();
  label = part(Label);
  clickCount = 0;

  btn(): void {
    this.playBtnSound();
    if (this.clickCount >= 6) return;
    this.clickCount++;
    const from = { 2: this.img1, 4: this.img2, 5: this.img3, 6: this.img4 }[this.clickCount];
    const to = { 2: this.img2, 4: this.img3, 5: this.img4 }[this.clickCount];
    if (from) from.active = false;
    if (to) to.active = true;
    if (this.clickCount === 6) this.solve();
  }

  addCount(): void {
    this.playBtnSound();
    this.label.string = String(Number(this.label.string) + 1);
  }
}
