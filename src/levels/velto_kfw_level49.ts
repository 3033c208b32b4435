import { PostureLevel } from './forms/posture.ts';

/** The road lies under the player's feet. */
export class velto_kfw_level49 extends PostureLevel {
  gesture = 'SIDE_LIE_TOWARD_RIGHT' as const;
  protected override seconds = 0.6;
}
