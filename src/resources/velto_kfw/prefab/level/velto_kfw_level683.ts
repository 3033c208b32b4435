/*
 * Lays out a countdown puzzle: the phone is turned until the rocket's nose points up, then the
 * keys are pressed from 5 to 1.
 */
import { group, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level683 } from '../../../../levels/velto_kfw_level683.ts';

/**
 * Left to right order of the keys, mixed so that the countdown can't be read off the row.
 */
const NUMBERS = [3, 1, 5, 2, 4];

/**
 * The flame sits to the right of the rocket picture, so the nose faces left. The index places a
 * key and n names it: 5 has index 2, hence x = 0.
 */
export default level(
  velto_kfw_level683,
  {
    ask: '是时候起飞上天了！',
    hint: '先让火箭头朝上，再倒数。',
    answer: '把手机向右侧放倒，火箭头就朝上，再按5、4、3、2、1。',
    praise: '说上天就上天，从不食言。',
  },
  [
    group(
      'rocket',
      [40, 110],
      [
        thing('fire', [190, 0], { draw: 'layers', layers: [{ look: 'fire', size: [130, 130], rotation: 90 }] }, 130, {
          scale: 0.9,
        }),
        thing('pic', [0, 0], { draw: 'layers', layers: [{ look: 'rocket', size: [320, 320], rotation: -135 }] }, 460, {
          click: tap('clickMusic'),
        }),
      ],
    ),
    ...NUMBERS.map((n, i) => key(`btn${n}`, [(i - 2) * 138, -270], String(n), tap('clickBtn', n), [122, 122], YELLOW)),
  ],
);
