import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { thing } from './forms/scene.ts';

export class velto_kfw_level513 extends DropLevel {
  protected readonly rule = { drag: ['key', 'swords', 'hammer'], onto: ['box'], answer: null };

  clothesSpriteFrame: Look = {
    draw: 'layers',
    layers: [
      { look: 'own/box-open', size: [300, 300], at: [0, -30] },
      { look: 'cat-with-tears-of-joy', size: [190, 190], at: [0, 85] },
    ],
  };
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;

  protected override released(release: Release): void {
    const { i, tap, start, end } = release;
    if (i !== this.index('box') || tap || end.x - start.x <= 30) {
      super.released(release);
      return;
    }
    const lid = this.bagArray[i].child(0)?.get(Sprite) as Sprite;
    this.isFinsh = true;
    lid.look = this.clothesSpriteFrame;
    this.onBtn({}, 2);
    this.clickMusic();
  }
}

export default dropLevel(
  velto_kfw_level513,
  {
    ask: '箱子里面有什么？',
    hint: '砸不开，就推开。',
    answer: '在箱子上向右一划，盖子滑开，里面有只猫。',
    praise: '薛定谔：谢谢你帮我看了一眼。',
  },
  [
    thing('key', [-220, -320], 'key', 130),
    thing('swords', [0, -320], 'crossed-swords', 130),
    thing('hammer', [220, -320], 'hammer', 130),
    { name: 'box', at: [0, 60], size: [380, 340], children: [thing('pic', [0, 0], 'package', 360)] },
  ],
);
