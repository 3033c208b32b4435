import { hidden, level, redCircle, tap, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level232 } from '../../../../levels/velto_kfw_level232.ts';

export default level(
  velto_kfw_level232,
  {
    ask: ['请按住', word('btn1', '屏幕', { children: [redCircle([0, 0], [92, 50])] }), '三秒钟。'],
    hint: '“屏幕”两个字在哪儿？',
    answer: '手机只会黑屏。按住题目里的“屏幕”两个字，别松手。',
    praise: '手机屏幕：谢谢你没按我。',
  },
  [
    thing('btn2', [0, -40], 'mobile-phone', 640, {
      click: tap('onBtn', 1),
      children: [
        hidden(thing('black', [-9, 0], { draw: 'box', fill: '#1d1a22', stroke: null, radius: 2 }, [374, 398])),
      ],
    }),
  ],
  { tick: [0, 330] },
);
