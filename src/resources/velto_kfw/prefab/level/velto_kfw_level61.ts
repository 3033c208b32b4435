/*
 * Shows six people to be tapped one after another, each with its own hidden tick.
 */
import { TEAL } from '../../../../engine/look/shapes.ts';
import { hidden, level, option, rows, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level61 } from '../../../../levels/velto_kfw_level61.ts';

/**
 * The const assertion keeps each entry a pair, so look and name can be taken apart with their
 * types.
 */
const PEOPLE = [
  ['man-raising-hand-light', '朋友'],
  ['student-light', '同学'],
  ['old-woman-light', '家人'],
  ['prince-light', '他'],
  ['princess-light', '她'],
  ['people-hugging', '大家'],
] as const;
/**
 * Needs as many places as PEOPLE has entries, since both are read by the same index.
 */
const SPOTS = rows(6, 3, [236, 252], 90);

/**
 * Button and flag i + 1 belong together; the tip's text starts empty.
 */
export default level(
  velto_kfw_level61,
  {
    ask: '把这个游戏，\n告诉对你最好的六个人！',
    hint: '六个人，一个都不能少。',
    answer: '把六个人挨个点一遍，分享给他们，就能过关。',
    praise: '有人惦记的人，运气都不差。',
  },
  [
    ...PEOPLE.map(([look, name], i) => option(`btn${i + 1}`, SPOTS[i], look, i + 1, name, { size: [216, 226] })),
    ...SPOTS.map(([x, y], i) => hidden(thing(`flag${i + 1}`, [x + 74, y + 80], { draw: 'tick', color: TEAL }, 84))),
    thing('tip', [0, -290], { draw: 'box', fill: YELLOW }, [660, 110], { children: [text('text', [0, 0], '', 36)] }),
  ],
  { tick: [0, 90] },
);
