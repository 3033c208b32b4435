import { call, delay, moveBy, rotateTo, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import { handOver } from './forms/drag.ts';
import { velto_kfw_level239 } from './velto_kfw_level239.ts';

/** The picture was upside down all the time. */
export class velto_kfw_level240 extends velto_kfw_level239 {
  override answer = 67;
  protected override readonly max = Number.POSITIVE_INFINITY;
  carNode = node('car');
  imgNdoe = node('img');
  keyAudio = clip('velto_kfw_addKey');

  override onLoad(): void {
    this.countLabel.string = '70';
  }

  protected override solve(): void {
    this.only1 = false;
    handOver(this.carNode, this.node);
    this.carNode.run(
      sequence(
        moveBy(0.3, 0, -160),
        call(() => {
          this.sound(this.keyAudio);
          this.imgNdoe.run(
            sequence(
              rotateTo(0.5, 180),
              delay(0.3),
              call(() => this.playRightAction()),
            ),
          );
        }),
      ),
    );
  }
}
