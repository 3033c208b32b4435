import { call, delay, moveTo, scaleBy, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { OneCrossLevel } from './forms/classic.ts';
import { Clamped } from './forms/drag.ts';

/** Bubbles swallow each other; only the last one is the largest. */
export class velto_kfw_level230 extends OneCrossLevel {
  btn = [1, 2, 3, 4, 5].map((i) => node(`btn${i}`));
  scaleAudio = clip('velto_kfw_bloom');
  /** Bubbles swallowed. */
  times = 0;
  /** Those that the first one has gone for. */
  btnTimes = 0;
  private readonly met = new Set<string>();

  override onLoad(): void {
    const drag = new Clamped(
      this.btn,
      () => true,
      (event) => this.onBtn(event, '1'),
    );
    this.poll(0.2, () => {
      if (!this.only1) return;
      for (const [i, one] of this.btn.entries()) {
        for (const other of this.btn.slice(i + 1)) {
          const pair = `${one.name} ${other.name}`;
          if (!one.active || !other.active || this.met.has(pair)) continue;
          if (!worldBox(one).touches(worldBox(other.children[0]))) continue;
          this.met.add(pair);
          drag.isMoving = false;
          this.swallow(one, other);
        }
      }
    });
  }

  private swallow(one: Node, other: Node): void {
    const first = one === this.btn[0];
    if (first) this.btnTimes++;
    let growth = first && other === this.btn[1] ? 1.2 : 1.1;
    if (first && this.btnTimes === 1 && this.times === 3) growth = 1.7;
    one.run(
      sequence(
        moveTo(0.3, other.x, other.y),
        delay(0.1),
        call(() => {
          // Another one may have been quicker.
          if (!other.active) return;
          this.sound(this.scaleAudio);
          other.active = false;
          other.x += 1000;
          this.times++;
          if (this.times === 4) this.btn[0].run(moveTo(0.3, 0, 0));
          one.run(scaleBy(0.3, growth));
        }),
      ),
    );
  }

  override onBtn(event: TouchEvent, data: string): void {
    if (!this.only1) return;
    if (this.times > 3) {
      this.solve();
      return;
    }
    if (!this.btnState[0]) event.target.run(sequence(scaleBy(0.2, 1.2), scaleBy(0.2, 0.8)));
    super.onBtn(event, data);
  }
}
