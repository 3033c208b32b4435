import { call, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { Mask } from '../engine/mask.ts';
import { carry } from './forms/carry.ts';
import { CounterLevel } from './forms/numbers.ts';

/** The cake stands below the edge of the photo. */
export class velto_kfw_level657 extends CounterLevel {
  questionNode = node();
  handNode = node('cake');
  protected readonly answer = 5;

  override onLoad(): void {
    super.onLoad();
    const { questionNode: photo, handNode: cake } = this;
    const { y } = photo;
    carry(this, photo, {
      step: (_, by) => {
        const to = { x: photo.x, y: photo.y + by.y };
        if (to.y < y || to.y > y + 264) return photo.position;
        cake.y += by.y;
        return to;
      },
    });
  }

  protected override closing(done: () => void): void {
    (this.questionNode.parent?.get(Mask) as Mask).enabled = false;
    this.questionNode.run(sequence(moveTo(0.3, 0, 120), call(done)));
    this.handNode.run(moveTo(0.3, 0, -150));
  }
}
