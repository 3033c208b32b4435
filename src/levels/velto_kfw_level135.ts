import { blink, call, ease, moveTo, rotateTo, sequence } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { expoOut } from '../engine/curves.ts';
import { stopDrags } from './forms/drag.ts';
import { keyIcon } from './forms/host.ts';
import { ClassicCounter } from './forms/numbers.ts';

/** The ninth key is the one that the player owns; solved, all of them line up and are counted. */
export class velto_kfw_level135 extends ClassicCounter {
  keyNode = nodes('key');
  numNode = nodes('num');
  answer = 9;
  protected override pause = 1;

  override start(): void {
    const icon = keyIcon(this.node);
    if (icon) for (const key of this.keyNode.slice(8)) key.position = icon;
  }

  protected override solve(): void {
    stopDrags(this.node);
    super.solve();
  }

  protected override reveal(done: () => void): void {
    this.count(0, done);
  }

  private count(i: number, done: () => void): void {
    const [number, key] = [this.numNode[i], this.keyNode[i]];
    const last = i === 8;
    if (last) for (const own of this.keyNode.slice(8)) own.active = true;
    number.active = true;
    number.run(blink(last ? 0.5 : 0.2, 3));
    key.run(
      sequence(
        rotateTo(i === 7 ? 0.2 : 0, i === 7 ? 0 : key.rotation),
        ease(moveTo(last ? 0.4 : 0.2, number.x + 20, number.y - 110), expoOut),
        call(() => (last ? done() : this.count(i + 1, done))),
      ),
    );
  }
}
