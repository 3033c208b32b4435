/*
 * Places a leaning tower, a man and a woman on the grass for a photo puzzle, solved by swiping up
 * on the woman. Her two looks are bound for the level to use.
 */
import type { Look } from '../../../../engine/look/textures.ts';
import { GREEN, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level528 } from '../../../../levels/velto_kfw_level528.ts';

/**
 * Its woman is 300 wide, like the woman in the scene, so she keeps her size when she raises the
 * phone.
 */
const posing: Look = {
  draw: 'layers',
  layers: [
    { look: 'woman-standing', size: [300, 300] },
    { look: 'selfie', size: [150, 150], at: [75, 95] },
  ],
};

/**
 * The tower is anchored at its foot, so y -225 is where it stands.
 */
export default level(
  velto_kfw_level528,
  {
    ask: '用手机跟比萨斜塔合影！',
    hint: '摆个姿势，手往上抬。',
    answer: '在女孩身上往上一划，她就举起手机拍好了。',
    praise: '别人都在扶塔，就你在拍照。',
  },
  [
    thing('grass', [0, -330], { draw: 'waves', fill: GREEN, height: 12 }, [760, 230]),
    thing('tower', [190, -225], 'own/leaning-tower', 540, { anchor: [0.5, 0], click: tap('towerBtn') }),
    thing('man', [-60, -150], 'man-standing', 200, { click: tap('manBtn') }),
    thing('woman', [-245, -190], 'woman-standing', 300),
  ],
  { bind: { womanSpriteFrame: ['woman-standing', posing] } },
);
