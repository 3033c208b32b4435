import { UpturnedLevel } from './forms/posture.ts';

export class velto_kfw_level567 extends UpturnedLevel {
  protected readonly boxSpriteFrame = 'own/red-envelope-open';
  protected override readonly beside = { x: 25, y: -150 };
}
