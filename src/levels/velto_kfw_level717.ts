import { call, delay, moveTo, repeatForever, rotateTo, scaleTo, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** A red light, and he carries it with him. */
export class velto_kfw_level717 extends DropLevel {
  car = node();
  monkeySpriteFrame: Look = 'own/monkey-back';
  protected override readonly raise = false;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly movers = 2;
  protected override readonly tickAt = { x: 241, y: 295 };
  protected override readonly wanted = null;

  override onLoad(): void {
    super.onLoad();
    const { position } = this.car;
    this.car.run(
      repeatForever(
        call(() => {
          this.car.position = position;
          this.car.scale = 1;
          this.car.rotation = 0;
        }),
        spawn(moveTo(3, 91, -196), rotateTo(3, -20), scaleTo(3, 0.9)),
        spawn(moveTo(5, -51, 62), rotateTo(5, -30), scaleTo(5, 0.4)),
        call(() => this.onBtn({ target: this.car }, 0)),
        delay(0.5),
      ),
    );
  }

  protected override isTarget(i: number): boolean {
    return i === this.last - 1;
  }

  protected override released(release: Release): void {
    const { item, i, path } = release;
    if (i !== this.last || path <= 50) {
      super.released(release);
      return;
    }
    this.relook(item, this.monkeySpriteFrame);
    this.car.stopAllActions();
    this.autoSolve();
  }
}
