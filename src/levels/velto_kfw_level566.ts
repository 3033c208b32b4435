import { UpturnedLevel } from './forms/posture.ts';

export class velto_kfw_level566 extends UpturnedLevel {
  protected readonly boxSpriteFrame = 'own/box-open';
}
