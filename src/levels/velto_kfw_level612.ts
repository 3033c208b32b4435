import { UpturnedLevel } from './forms/posture.ts';

export class velto_kfw_level612 extends UpturnedLevel {
  protected readonly boxSpriteFrame = 'own/box-open';
  protected override readonly rise = 50;
  protected override readonly beside = { x: 50, y: -150 };
}
