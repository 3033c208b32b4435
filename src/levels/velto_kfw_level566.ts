import { UpturnedLevel } from './forms/held.ts';

export class velto_kfw_level566 extends UpturnedLevel {
  protected readonly boxSpriteFrame = 'own/box-open';
}
