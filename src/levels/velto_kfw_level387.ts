import { call, moveBy, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { sameData } from '../engine/button.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { type Answer, AutoLevel } from './forms/auto.ts';

export class velto_kfw_level387 extends AutoLevel {
  bagArray = nodes('lift');
  private readonly liftInitPos = { x: 0, y: 0 };

  private get last(): number {
    return this.bagArray.length - 1;
  }

  override onLoad(): void {
    super.onLoad();
    for (const lift of this.bagArray) this.setUpTouch(lift);
  }

  setUpTouch(lift: Node): void {
    let path = 0;
    const release = () => {
      if (!this.isMoving) return;
      this.isMoving = false;
      if (path < 1) this.onBtn({ target: lift }, -1);
      else this.clickMusic();
      path = 0;
    };
    lift.on('touch-start', () => {
      if (!this.isEnd) this.isMoving = true;
    });
    lift.on('touch-move', ({ delta }: TouchEvent) => {
      if (!this.isMoving) return;
      path += Math.hypot(delta.x, delta.y);
      const y = lift.y + delta.y;
      const most = (400 * screen.height) / 1334;
      if (Math.abs(y) > most) return;
      lift.y = y;
      if (this.liftInitPos.y - y < 200) return;
      this.isFinsh = true;
      this.onBtn({}, this.last);
      release();
    });
    lift.on('touch-end', release);
    lift.on('touch-cancel', release);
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
