import { call, delay, fadeOut, moveBy, sequence } from '../engine/actions.ts';
import { clip, node, nodes } from '../engine/bindings.ts';
import { parentBox } from '../engine/boxes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { allTouched } from './forms/gestures.ts';
import { CarLevel } from './sets/car.ts';

/** Two fingers pull the floor apart below the stone. */
export class velto_kfw_level176 extends CarLevel {
  btnNode = [node('btn1'), node('btn2')];
  glassNode = node();
  floorNode = nodes('floor');
  fallAudio = clip('velto_kfw_smash');
  /** The floor is whole. */
  only3 = true;
  protected override pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    const held = allTouched(this.btnNode);
    this.btnNode.forEach((zone, i) => {
      zone.on('touch-move', (event: TouchEvent) => {
        if (!this.only1 || !this.only2 || !this.only3) return;
        const outward = i ? event.delta.x > 0 : event.delta.x < 0;
        if (outward && held()) this.split();
        event.stopPropagation();
      });
    });
  }

  private split(): void {
    const [left, right] = this.floorNode;
    this.only3 = false;
    this.glassNode.active = false;
    left.active = true;
    right.active = true;
    left.run(sequence(moveBy(0.1, -70, 0), delay(0.6), moveBy(0.1, 50, 0)));
    right.run(
      sequence(
        moveBy(0.1, 80, 0),
        delay(0.6),
        moveBy(0.1, -70, 0),
        call(() => this.restore()),
      ),
    );
    this.after(0.1, () => this.stoneDrop());
    this.only2 = false;
  }

  stoneDrop(): void {
    this.sound(this.fallAudio);
    this.stoneNode.run(sequence(moveBy(0.5, 0, -600), fadeOut(0.3)));
  }

  restore(): void {
    this.glassNode.active = true;
    for (const half of this.floorNode) half.active = false;
    this.only2 = true;
  }

  protected arrived(): boolean {
    return this.atStop;
  }
  protected crashed(): boolean {
    return parentBox(this.carNode).touches(parentBox(this.stoneNode));
  }
}
