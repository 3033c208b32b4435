import { node } from '../engine/bindings.ts';
import { PostureConfirm } from './forms/posture.ts';

/** The lift only goes up; with the phone upside down that is where the first floor lies. */
export class velto_kfw_level193 extends PostureConfirm {
  gesture = 'HANDSTAND' as const;
  amount1Node = node('amount');
  amount2Node = node('amount1');

  clickAreaClick(): void {
    this.onOkBtn();
  }

  protected override solve(): void {
    this.amount1Node.active = false;
    this.amount2Node.active = true;
    super.solve();
  }
}
