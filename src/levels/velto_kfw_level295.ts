import { call, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level295 extends TouchLevel {
  head = node('afro');
  manGroup = nodes('man');
  protected override readonly pause = 1;
  private readonly targetDis = 100;

  override onLoad(): void {
    const { head } = this;
    const home = head.position;
    const refuse = () => {
      head.position = home;
      this.after(0, () => this.onBtn(head));
    };
    const dropped = (path: number) => {
      if (path < 5) {
        this.onBtn(head);
        return;
      }
      const man = this.manGroup.find(
        (one) => distance(one.getWorldPosition(), head.getWorldPosition()) < this.targetDis,
      );
      if (!man) {
        refuse();
        return;
      }
      // Nobody takes it off while it settles.
      this.only1 = false;
      head.run(
        sequence(
          moveTo(0.5, man.x, man.y),
          call(() => {
            this.only1 = true;
            if (man === this.manGroup[0]) this.crown(man);
            else refuse();
          }),
        ),
      );
    };
    this.follow(head, { dropped });
  }

  private crown(man: Node): void {
    this.rightNode.position = { x: man.x + 40, y: man.y - this.head.height / 2 - 45 };
    this.playRightAction();
  }
}
