/*
 * Builds an idiom puzzle with four slots and twenty character tiles, where the last character
 * needed is in the question itself. Tiles, slots and that word all report to clickBtn, and the
 * number passed tells them apart.
 */
import type { Layer } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { group, level, rows, tap, text, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level613 } from '../../../../levels/velto_kfw_level613.ts';

/**
 * One place per character; a longer string would run past the end.
 */
const spots = rows(20, 5, [128, 104], -195);

/**
 * Makes slots as well as characters; a slot's label starts empty.
 */
const tile = (name: string, at: readonly [number, number], words: string, data: number, fill: string): NodeData =>
  thing(name, at, { draw: 'box', fill, radius: 12 }, [112, 92], {
    click: tap('clickBtn', data),
    children: [text('label', [0, 0], words, 54)],
  });

/**
 * White outline for the blueprint, drawn in a 100 by 100 view and sized on its own.
 */
const line = (d: string, size: readonly [number, number], at: readonly [number, number]): Layer => ({
  look: { draw: 'path', d, view: [100, 100], fill: null, stroke: '#fff', line: 4 },
  size,
  at,
});

/**
 * Slots send -1 to -4, tiles 1 to 20 and the word 21, so the values never clash. The answer is 9,
 * 6, 2, 21.
 */
export default level(
  velto_kfw_level613,
  {
    ask: ['观察下', word('char21', '图', { click: tap('clickBtn', 21) }), '，组合正确的成语。'],
    hint: '还缺一个字？往上看。',
    answer: '大展宏图。“图”字就在题目里，点它。',
    praise: '图纸都摊开了，就差一个施工队。',
  },
  [
    thing(
      'plan',
      [0, 300],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#4f86c6', radius: 4 }, size: [560, 190] },
          line('M0 100V30H30V0H60V50H100V100', [220, 130], [-110, -5]),
          line('M0 100V40L50 0L100 40V100M35 100V60H65V100', [150, 120], [110, -10]),
          { look: { draw: 'box', fill: '#f4d29a', radius: 12 }, size: [34, 220], at: [-285, 0] },
          { look: { draw: 'box', fill: '#f4d29a', radius: 12 }, size: [34, 220], at: [285, 0] },
        ],
      },
      [610, 220],
    ),
    group(
      'layout',
      [0, 105],
      [1, 2, 3, 4].map((i) => tile(`slot${i}`, [-315 + i * 126, 0], '', -i, '#fffaf0')),
    ),
    ...[...'墙宏画山鹰展江如大飞水偷升非云鹏岭跳鸣高'].map((char, i) =>
      tile(`char${i + 1}`, spots[i], char, i + 1, '#fff'),
    ),
  ],
);
