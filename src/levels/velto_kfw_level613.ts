import { node, nodes } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';

const IDIOM = '大展宏图';

const labelOf = (button: Node): Label => button.gather(Label)[0];

export class velto_kfw_level613 extends AutoLevel {
  layout = node();
  slots = nodes('slot');
  /** The button that each slot's character came from. */
  finshArr: Node[] = [];
  protected override readonly rightId = 0;

  private get row(): string[] {
    return this.slots.map((slot) => labelOf(slot).string);
  }

  clickBtn({ target }: { target: Node }, data: string): void {
    if (this.isEnd) return;
    const n = Number(data);
    if (n < 0) this.giveBack(-n - 1);
    else this.put(target);
    this.clickMusic();
  }

  private giveBack(slot: number): void {
    const label = labelOf(this.slots[slot]);
    if (!label.string) return;
    labelOf(this.finshArr[slot]).string = label.string;
    label.string = '';
  }

  private put(button: Node): void {
    const label = labelOf(button);
    const free = this.row.indexOf('');
    if (free < 0 || !label.string) return;
    labelOf(this.slots[free]).string = label.string;
    this.finshArr[free] = button;
    label.string = '';
    if (this.row.includes('')) return;
    this.isFinsh = this.row.join('') === IDIOM;
    this.onBtn({ target: this.layout }, 0);
  }

  protected override right(): void {
    this.tickBy(this.layout, 200, -80);
  }
  protected override wrong(): void {
    this.playWrongAction(this.node, this.layout.position);
  }
}
