import { call, moveBy, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import type { Node } from '../engine/node.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';
import { carry, within } from './forms/carry.ts';

export class velto_kfw_level387 extends AutoLevel {
  bagArray = nodes('lift');

  private get last(): number {
    return this.bagArray.length - 1;
  }

  override onLoad(): void {
    super.onLoad();
    for (const lift of this.bagArray) this.setUpTouch(lift);
  }

  setUpTouch(lift: Node): void {
    const along = within(-400, 400);
    carry(this, lift, {
      step: (item, { y }) => along(item, { x: 0, y }),
      moved: () => {
        if (lift.y > -200) return false;
        this.isFinsh = true;
        this.onBtn({}, this.last);
        return true;
      },
      lifted: (tap) => {
        if (tap) this.onBtn({ target: lift }, -1);
        else this.clickMusic();
      },
    });
  }

  override onBtn(event: Answer, id: string | number): void {
    if (this.isEnd) return;
    if (sameData(id, this.last) && this.isFinsh) {
      this.isEnd = true;
      this.playRightAction();
    } else this.playWrongAction(event.target, { x: -50, y: 0 });
  }

  protected override autoSolve(): void {
    const lift = this.bagArray[this.last];
    lift.run(
      sequence(
        moveBy(0.5, 0, -100),
        call(() => {
          this.isFinsh = true;
          this.onBtn({}, this.last);
        }),
      ),
    );
  }
}
