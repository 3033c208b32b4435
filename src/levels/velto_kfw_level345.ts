import { StirredLevel } from './forms/posture.ts';

/** Two rooms side by side, and a roof that waits for them to stand up. */
export class velto_kfw_level345 extends StirredLevel {
  protected readonly gesture = 'SIDE_LIE_TOWARD_RIGHT';
  protected override readonly wait = 0;
}
