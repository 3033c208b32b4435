/*
 * Lays out a dart and a balloon at the same height, y 0, and supplies the prompt, hint, answer and
 * praise for a puzzle solved by turning the phone over.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level47 } from '../../../../levels/velto_kfw_level47.ts';

/**
 * startPos repeats the dart's own position, [-230, 0], so the two need to move together.
 */
export default level(
  velto_kfw_level47,
  {
    ask: '请从右边用飞镖扎破气球。',
    hint: '右边？换个角度看看。',
    answer: '把手机倒过来，飞镖就在右边了，再划动飞镖射出去。',
    praise: '气球到最后也没想明白。',
  },
  [
    { name: 'startPos', at: [-230, 0] },
    { name: 'middlePos', at: [90, 0] },
    { name: 'endPos', at: [290, -300] },
    thing('balloon', [160, 0], 'balloon', 330, { click: tap('onBtn') }),
    thing('dart', [-230, 0], 'own/dart', [230, 130]),
  ],
);
