import { PostureLevel } from './forms/posture.ts';

/** On its right side the phone stands the arrows up. */
export class velto_kfw_level46 extends PostureLevel {
  gesture = 'SIDE_LIE_TOWARD_RIGHT' as const;
  protected override seconds = 0.6;
}
