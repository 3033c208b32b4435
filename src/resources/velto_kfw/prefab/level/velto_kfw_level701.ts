/*
 * Sets up a memory game with nine cards, where the one left over is cut in two by a swipe.
 */
import type { Look } from '../../../../engine/look/textures.ts';
import { BLUE, level, rows, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level701 } from '../../../../levels/velto_kfw_level701.ts';

const SIZE = [170, 200] as const;
const card = (fill: string, look: Look, size: number): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill, radius: 16 }, size: SIZE },
    { look, size: [size, size] },
  ],
});
/**
 * Index 0 is the star with which the cards start, 1 to 5 are fruit and 6 is the scissors. The same
 * list is bound, so moving an entry changes both the index and, at 0, the starting look.
 */
const faces = [
  card(BLUE, 'star', 80),
  ...['red-apple', 'grapes', 'watermelon', 'banana', 'pear'].map((look) => card('#fff', look, 120)),
  card(YELLOW, 'scissors', 100),
];

export default level(
  velto_kfw_level701,
  {
    ask: '找出所有成对的卡片。',
    hint: '九张牌，总有一张落单。',
    answer: '先配好四对，再在中间那张牌上划一刀，一分为二。',
    praise: '没有对象？切一个出来。',
  },
  rows(9, 3, [200, 225], -10).map((at, i) => thing(`card${i + 1}`, at, faces[0], SIZE)),
  { bind: { picSpriteFrame: faces } },
);
