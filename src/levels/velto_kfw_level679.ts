import { repeatForever, scaleTo } from '../engine/actions.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** The word turns white over the cat. */
export class velto_kfw_level679 extends DropLevel {
  protected override readonly targets = 1;

  protected override moved(item: Node, i: number): void {
    const label = item.get(Label);
    if (label) label.look = { ...label.look, color: this.hits(i).length ? '#ffffff' : '#623b0d' };
  }

  protected override released({ item, i, tap, hits }: Release): void {
    if (i === 0 && hits.length) this.isFinsh = true;
    if (tap || hits.length) this.onBtn({ target: item }, i);
  }

  protected override right(): void {
    const cat = this.bagArray[this.last];
    const [face, soul] = cat.children;
    face.active = true;
    soul.active = true;
    soul.run(repeatForever(scaleTo(0.5, 1), scaleTo(0.5, 0.9)));
    this.after(0.5, () => this.tickBy(cat, 25, -130));
  }
}
