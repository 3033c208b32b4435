import { call, moveTo, repeatForever, rotateTo, scaleTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { AutoLevel } from './forms/auto.ts';

export class velto_kfw_level324 extends AutoLevel {
  meatNode = node();
  tigerNode = node();
  protected override readonly crossRides = false;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.meatNode, 2);
    this.setUpTouch(this.tigerNode, 1);
  }

  setUpTouch(item: Node, mode: number): void {
    let path = 0;
    item.on('touch-start', () => {
      if (!this.isEnd) this.isMoving = true;
    });
    item.on('touch-move', ({ delta }: TouchEvent) => {
      if (!this.isMoving) return;
      path += Math.hypot(delta.x, delta.y);
      if (path <= 1) return;
      const x = item.x + delta.x;
      const inside = Math.abs(x) + item.width / 2 < screen.width / 2;
      if (mode === 2) this.isFinsh = !inside;
      if (mode === 2 || inside) item.x = x;
    });
    const lift = () => {
      this.isMoving = false;
      path = 0;
      this.onBtn({ target: item }, mode);
    };
    item.on('touch-end', lift);
    item.on('touch-cancel', lift);
  }

  protected override right(): void {
    this.eggOpenAniamtion();
  }

  /** The wolf runs after its dinner. */
  eggOpenAniamtion(): void {
    const wolf = this.tigerNode;
    this.meatNode.active = false;
    const side = this.meatNode.x <= 0 ? -1 : 1;
    wolf.run(
      repeatForever(
        rotateTo(0.2, 15),
        rotateTo(0.2, -15),
        call(() => this.playBtnSound()),
      ),
    );
    wolf.run(
      sequence(
        scaleTo(0.1, -side, 1),
        moveTo(1, side * (screen.width / 2 + wolf.width), wolf.y),
        call(() => {
          this.playRightAction();
          wolf.stopAllActions();
        }),
      ),
    );
  }
}
