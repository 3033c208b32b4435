import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level80 extends PostureLevel {
  gesture = 'HANDSTAND' as const;
  protected override seconds = 1;
}
