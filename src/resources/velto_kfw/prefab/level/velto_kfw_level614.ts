/*
 * Lets the player arrange three digits and two decimal points in five frames to make the smallest
 * number. One point is surplus and has to be dragged off the screen.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { GREEN, INK, key, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level614 } from '../../../../levels/velto_kfw_level614.ts';

/**
 * The character is part of the name, so each digit must differ.
 */
const digit = (x: number, words: string): NodeData =>
  thing(
    `digit${words}`,
    [x, 220],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', fill: '#fff' }, size: [110, 140] },
        { look: { draw: 'text', lines: [words], size: 90 }, size: [110, 120] },
      ],
    },
    [110, 140],
    { z: 1 },
  );
/**
 * Narrower than a digit, with the dot set low.
 */
const point = (name: string, x: number): NodeData =>
  thing(
    name,
    [x, 220],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', fill: '#fff' }, size: [64, 140] },
        { look: { draw: 'circle', fill: INK, stroke: null }, size: [22, 22], at: [0, -35] },
      ],
    },
    [64, 140],
    { z: 1 },
  );
/**
 * Odd frames are 124 wide for a 110 digit, even ones 78 for a 64 point. The rule needs i to start
 * at 1.
 */
const empty = (i: number, x: number): NodeData =>
  thing(`kuang${i}`, [x, -30], { draw: 'box', fill: null, dash: [10, 9] }, [i % 2 ? 124 : 78, 154]);

/**
 * The pieces have z 1, so they stay above the frames although those come later in the list.
 */
export default dropLevel(
  velto_kfw_level614,
  {
    ask: '组合出最小的数值。',
    hint: '小数点，要那么多干嘛？',
    answer: '1.23。先摆好，再把多余的小数点拖出屏幕。',
    praise: '多余的小数点，末位淘汰了。',
  },
  [
    point('dian', -110),
    point('dian2', 110),
    digit(220, '1'),
    digit(0, '2'),
    digit(-220, '3'),
    ...[-240, -123, -6, 111, 228].map((x, i) => empty(i + 1, x)),
  ],
  [key('item6', [0, -290], '确定', tap('onBtn', 0), [260, 110], GREEN)],
);
