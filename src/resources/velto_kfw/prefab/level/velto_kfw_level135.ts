/*
 * Lays out a key-counting puzzle in which some keys lie exactly on top of others.
 */
import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { draggable, hidden, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level135 } from '../../../../levels/velto_kfw_level135.ts';

/**
 * Entries 5 and 6 repeat the positions of entries 2 and 3, so key5 and key6 cover key2 and key3.
 * Order matters: the first four stay fixed and the later ones can be dragged. Eight lie here, and
 * the player's own makes 9.
 */
const LYING: readonly (readonly [x: number, y: number, rotation: number])[] = [
  [-265, 265, 0],
  [245, 290, 0],
  [-20, 200, 0],
  [190, 20, 0],
  [-225, -20, 0],
  [-20, 200, 0],
  [190, 20, 0],
  [0, -90, 120],
];

export default counterLevel(
  velto_kfw_level135,
  {
    ask: '屏幕上一共有几把钥匙？',
    hint: '有的叠着，有的是你的。',
    answer: '有两把压在别的钥匙下面，加上左上角你自己那把，一共 9 把。',
    praise: '九把钥匙，没有一把能开你家门。',
  },
  [
    ...LYING.map(([x, y, rotation], i) =>
      thing(`key${i}`, [x, y], 'key', 130, i < 4 ? {} : { ...draggable, rotation }),
    ),
    ...[8, 9].map((i) => hidden(thing(`key${i}`, [-318, 608], 'key', i === 8 ? 130 : 54, draggable))),
    ...Array.from({ length: 9 }, (_, i) => hidden(text(`num${i + 1}`, [(i - 4) * 76 - 20, 340], String(i + 1), 56))),
  ],
  { tick: [0, -60] },
);
