import { call, delay, moveBy, repeatForever, scaleTo, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** The lamp becomes a siren on the roof; everybody makes way. */
export class velto_kfw_level697 extends DropLevel {
  car = node();
  sirenAudio = clip('velto_kfw_siren');
  protected override readonly targets = 1;

  protected override released({ item, i, hits }: Release): void {
    this.clickMusic();
    if (!hits.length) {
      this.slideHome(i);
      return;
    }
    const lamp = item.child(0) as Node;
    lamp.rotation = 62;
    item.position = this.bagArray[1].position;
    (lamp.child(0) as Node).active = true;
    lamp.run(repeatForever(scaleTo(0.1, 1.5), scaleTo(0.1, 1.3)));
    this.isFinsh = true;
    this.onBtn({ target: item }, i);
  }

  protected override right(): void {
    this.sound(this.sirenAudio);
    this.after(1, () => this.sound(this.sirenAudio));
    this.car.run(moveBy(0.3, 0, -130));
    this.bagArray[0].parent?.run(
      sequence(
        delay(0.3),
        moveBy(0.8, 750, 0),
        call(() => this.playRightAction(this.node, { x: 25, y: -200 })),
      ),
    );
  }
}
