import { PostureConfirm } from './forms/posture.ts';

/** Nothing on the screen gives the rest that the phone gets on a table. */
export class velto_kfw_level174 extends PostureConfirm {
  gesture = 'FRONT' as const;
  protected override seconds = 1;
}
