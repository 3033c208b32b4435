import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level53 extends PostureLevel {
  gesture = 'SHAKE' as const;
  protected override seconds = 0.2;
}
