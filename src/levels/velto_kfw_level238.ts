import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level238 extends PostureLevel {
  protected readonly gesture = 'HANDSTAND';
  protected override readonly seconds = 1;
}
