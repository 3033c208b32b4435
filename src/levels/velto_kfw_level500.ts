import type { Shape } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { counterLevel, NumberLevel } from './forms/numbers.ts';
import { group, tap, text, thing } from './forms/scene.ts';

export class velto_kfw_level500 extends NumberLevel {
  protected readonly answer = 10;
}

/** Who reads it as a nought gets the sum wrong. */
const EGG: Shape = {
  draw: 'path',
  view: [56, 74],
  fill: '#fffaf0',
  line: 6,
  d: 'M28 5C41 5 51 26 51 43C51 59 41 69 28 69C15 69 5 59 5 43C5 26 15 5 28 5Z',
};

/** A sum of animals and eggs, up to the sign. */
const line = (y: number, looks: string[], words: string): NodeData[] => [
  ...looks.map((look, i) => {
    const x = 170 - (looks.length - i) * 118;
    return look === '0'
      ? thing(`egg${y}${i}`, [x, y], EGG, [56, 74], { click: tap('clickMusic') })
      : thing(`pic${y}${i}`, [x, y], look, 86, { click: tap('clickMusic') });
  }),
  ...looks.slice(1).map((_, i) => text(`plus${y}${i}`, [-7 - i * 118, y], '+', 50)),
  text(`line${y}`, [140, y], words, 64, { anchor: [0, 0.5] }),
];

export default counterLevel(
  velto_kfw_level500,
  {
    ask: '问号应该是数字几？',
    hint: '那不是零，是蛋，个个一样贵。',
    answer: '母鸡是 1，乌龟是 3，一个蛋也是 3：3 + 1 + 3 + 3 = 10。加到 10，按“确定”。',
    praise: '鸡蛋也有身价，三块起步。',
  },
  [
    group(
      'content',
      [0, 0],
      [
        ...line(335, ['own/hen'], '= 1'),
        ...line(218, ['turtle'], '= 3'),
        ...line(101, ['turtle', '0'], '= 6'),
        ...line(-16, ['turtle', 'own/hen', '0', '0'], '= ？'),
      ],
    ),
  ],
);
