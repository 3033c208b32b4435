/*
 * Lines up three women with speech bubbles, one of whom loses her wig when the phone is turned
 * over.
 */
import { level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level316 } from '../../../../levels/velto_kfw_level316.ts';

/**
 * Each pass yields a framed woman and her bubble. Taps send 1 to 3 from left to right, so the
 * middle one sends 2.
 */
export default level(
  velto_kfw_level316,
  {
    ask: '哪个小姐姐有点特别？',
    hint: '地心引力会说实话。',
    answer: '把手机倒过来，中间那位的假发掉了，再点她。',
    praise: '她说：嘘，洗头省水。',
  },
  [-236, 0, 236].flatMap((x, i) => [
    thing(`item${i + 1}`, [x, -60], { draw: 'box', fill: ['#ffe0e6', '#fff3b8', '#d9f1ff'][i] }, [222, 320], {
      click: tap('onBtn', i + 1),
      children: [thing(`girl${i + 1}`, [0, 0], 'woman', 200)],
    }),
    thing(`face${i + 1}`, [x, 190], { draw: 'bubble', tail: 0.5 }, [214, 130], {
      children: [text('says', [0, 14], ['天生的！', '我也是！', '+1！'][i], 42)],
    }),
  ]),
);
