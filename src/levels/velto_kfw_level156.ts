import { call, delay, moveBy, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { bus } from '../engine/events.ts';
import type { Node } from '../engine/node.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { ClassicLevel } from './forms/classic.ts';
import { touched } from './forms/gestures.ts';
import { type PostureHold, watchPosture } from './forms/posture.ts';

/** Who holds the envelope while the phone lies on its side sees the cheque slide out. */
export class velto_kfw_level156 extends ClassicLevel {
  allNode = node('all');
  checkNode = node();
  wrongNode = node('wrong');
  /** The envelope has slid away: the level starts anew once the phone is upright. */
  only0 = false;
  private posture!: PostureHold;
  private lying = 0;
  private held = () => false;

  override onLoad(): void {
    this.posture = watchPosture(this, 'SIDE_LIE_TOWARD_RIGHT');
    this.held = touched(this.allNode);
    this.allNode.on('touch-end', () => this.onBtn());
  }

  onBtn(): void {
    if (this.only1) this.crossOut(this.wrongNode);
  }

  protected override tick(dt: number): void {
    const { isStart } = this.posture;
    if (this.only0 && !isStart) {
      this.only0 = false;
      bus.emit('game_initLevel');
    }
    this.lying = isStart ? this.lying + dt : 0;
    if (this.lying <= 0.1 || !this.only2) return;
    this.only2 = false;
    if (this.held()) {
      this.only1 = false;
      this.slide(this.checkNode, 300, () => this.playRightAction());
    } else {
      this.only0 = true;
      this.slide(this.allNode, 280, () => this.onBtn());
    }
  }

  private slide(node: Node, way: number, then: () => void): void {
    node.run(sequence(moveBy(0.4, way, 0), delay(0.3), call(then)));
  }

  override playRightAction(): void {
    this.posture.stop();
    common.addVibrate();
    super.playRightAction();
  }
}
