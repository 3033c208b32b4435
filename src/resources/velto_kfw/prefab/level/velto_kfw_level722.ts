/*
 * Lays out rock, paper, scissors against a robot that gives away its move by a note on its back.
 */
import type { Look } from '../../../../engine/look/textures.ts';
import { CREAM, GREEN, hidden, key, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level722 } from '../../../../levels/velto_kfw_level722.ts';

/**
 * Has the same 290 width as the robot's front, so swapping the two keeps it in place. The note
 * shows paper.
 */
const behind: Look = {
  draw: 'layers',
  layers: [
    { look: { draw: 'picture', name: 'robot', fill: '#b8c4cf' }, size: [290, 290] },
    { look: { draw: 'box', fill: CREAM, radius: 14 }, size: [170, 130], at: [0, -10] },
    { look: 'raised-hand', size: [90, 90], at: [0, -10] },
  ],
};

/**
 * The flatMap puts a hidden ring just before its hand, so the hand is drawn on top of it. Choices
 * are passed as 0 rock, 1 paper, 2 scissors, and 2 beats the note. The frames are front first,
 * then back.
 */
export default level(
  velto_kfw_level722,
  {
    ask: '猜拳赢过机器人！',
    hint: '它背后贴着什么？',
    answer: '在机器人身上横着一划让它转身，看到“布”就出剪刀。',
    praise: '机器人：申请重启，这局不算。',
  },
  [
    thing('robot', [0, 200], 'robot', 290),
    thing('hand', [210, 150], 'raised-fist', 130),
    ...[-220, 0, 220].flatMap((x, i) => [
      hidden(thing(`chosen${i + 1}`, [x, -130], { draw: 'ring' }, 230)),
      thing(`finger${i + 1}`, [x, -130], ['raised-fist', 'raised-hand', 'victory-hand'][i], 160, {
        click: tap('clickBtn', i),
      }),
    ]),
    key('okBtn', [0, -340], '确定', tap('goBtn'), [260, 104], GREEN),
  ],
  { bind: { robotSpriteFrame: ['robot', behind] } },
);
