import { part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { HeldLevel } from './forms/posture.ts';
import { level, tap, thing } from './forms/scene.ts';

/** Shaken, it drops what it took. */
const CAUGHT: Look = {
  draw: 'layers',
  layers: [
    { look: 'mouse', size: [300, 300] },
    { look: 'cooked-rice', size: [120, 120], at: [-84, -86] },
  ],
};

export class velto_kfw_level383 extends HeldLevel {
  mouseSprite = part(Sprite, 'mouse');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;
  protected override readonly rightId = 9;

  protected reveal(): void {
    this.mouseSprite.look = CAUGHT;
    this.after(0.5, () => this.playRightAction(this.node, { x: 25, y: -30 }));
  }
}

export default level(
  velto_kfw_level383,
  {
    ask: '找到偷吃大米的老鼠！',
    hint: '吃进去的，能抖出来。',
    answer: '抓着手机使劲摇一摇，老鼠就把大米抖出来了。',
    praise: '人赃并获，米缸安全了！',
  },
  [
    thing('mouse', [0, 20], 'mouse', 300, { click: tap('onBtn', 1) }),
    thing('jar', [230, -250], 'cooked-rice', 170, { click: tap('onBtn', 2) }),
  ],
);
