/*
 * Writes a picture sum in four rows whose last line asks for a number. The egg is written as 0,
 * and turtle plus egg making 6 gives it the value 3.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { group, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level500 } from '../../../../levels/velto_kfw_level500.ts';

/**
 * Puts the pictures 105 apart and the words 60 past the next free place: x -65 after one picture,
 * 40 after two. The y in each name keeps names from clashing between rows.
 */
const line = (y: number, looks: string[], words: string): NodeData[] => [
  ...looks.map((look, i) => thing(`pic${y}${i}`, [-230 + i * 105, y], look, 96)),
  text(`line${y}`, [-230 + looks.length * 105 + 60, y], words, 56),
];

export default counterLevel(
  velto_kfw_level500,
  {
    ask: '问号应该是数字几？',
    hint: '0 不一定是零。',
    answer: '母鸡 1，乌龟 3，蛋 0 也是 3：3+1+3+3=10。',
    praise: '鸡蛋也有身价，三块起步。',
  },
  [
    group(
      'content',
      [0, 0],
      [
        ...line(330, ['chicken'], '= 1'),
        ...line(215, ['turtle'], '= 3'),
        ...line(100, ['turtle'], '0 = 6'),
        ...line(-15, ['turtle', 'chicken'], '0'),
        text('last', [150, -15], '0 = ？', 56),
      ],
    ),
  ],
);
