import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level154 extends PostureLevel {
  gesture = 'ADOWN' as const;
  protected override seconds = 0.8;
}
