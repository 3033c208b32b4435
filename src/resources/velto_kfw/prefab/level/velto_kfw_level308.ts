/*
 * Sets a sum on a counter level where the 200 printed in the equation is itself a button.
 */
import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { tap, text } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level308 } from '../../../../levels/velto_kfw_level308.ts';

/**
 * The 200 is a separate node on the same height, so it reads as part of the line.
 */
export default counterLevel(
  velto_kfw_level308,
  {
    ask: '请计算以下题目。',
    hint: '答案早就有人写好了。',
    answer: '等于 200。不用一下下加，直接点算式里的 200。',
    praise: '能抄的作业，绝不自己写。',
  },
  [
    text('equation', [-60, 180], '100 + 100 = 400 -', 56),
    { ...text('two', [238, 180], '200', 56), click: tap('touchBtn', 200) },
  ],
);
