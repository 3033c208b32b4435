import { StirredLevel } from './forms/posture.ts';

/** On its head, 66 beats 88; an 8 is still an 8. */
export class velto_kfw_level344 extends StirredLevel {
  protected readonly gesture = 'HANDSTAND';
}
