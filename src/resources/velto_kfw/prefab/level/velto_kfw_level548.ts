import type { Look } from '../../../../engine/look/textures.ts';
import { level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level548 } from '../../../../levels/velto_kfw_level548.ts';

const card = (face: string, fill: string): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill, radius: 18 }, size: [190, 260] },
    { look: { draw: 'text', lines: [face], size: 120 }, size: [190, 260] },
  ],
});
const faces = [card('?', '#9bdcff'), card('2', '#fff'), card('3', '#fff'), card('4', '#fff')];

export default level(
  velto_kfw_level548,
  {
    ask: '翻一张牌跟庄家比大小，\n让小美成为赢家！',
    hint: '庄家要是不在了呢？',
    answer: '把庄家拖出屏幕，没人跟小美比，她就赢了。',
    praise: '不战而屈人之兵。',
  },
  [
    thing('dealer', [-170, 230], 'man-in-tuxedo', 200),
    text('dealerName', [-170, 105], '庄家', 40),
    thing('king', [150, 225], card('K', '#fff'), [190, 260], { scale: 0.78 }),
    ...[-230, 0, 230].map((x, i) => thing(`card${i + 1}`, [x, -110], faces[0], [190, 260], { click: tap('clickBtn') })),
    thing('girl', [-60, -335], 'girl', 130),
    text('girlName', [60, -335], '小美', 40),
  ],
  { bind: { pokerSpriteFrame: faces } },
);
