import { call, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level288 extends TouchLevel {
  items = [node('outlet'), node('pear'), node('shit'), node('candel')];
  lampshade = node();
  glow = node();
  private readonly targetDis = 100;

  override onLoad(): void {
    for (const item of this.items) {
      const home = item.position;
      const dropped = () => {
        if (item.name === 'pear' && distance(item, this.lampshade) < this.targetDis) {
          this.winAnim(item);
          return;
        }
        this.after(0.2, () => {
          if (this.only1) this.onBtn(item);
        });
        item.run(moveTo(0.3, home.x, home.y));
      };
      this.follow(item, { dropped });
    }
  }

  winAnim(pear: Node): void {
    const { x, y } = this.lampshade;
    this.only1 = false;
    pear.run(
      sequence(
        moveTo(0.5, x, y),
        call(() => {
          this.glow.active = true;
        }),
      ),
    );
    this.after(1, () => this.playRightAction());
  }
}
