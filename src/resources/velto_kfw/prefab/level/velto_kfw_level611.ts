/*
 * Has a ball jump over words that the player first drags from the question onto its path.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, key, tap, thing, word, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level611 } from '../../../../levels/velto_kfw_level611.ts';

/**
 * An empty group draws nothing but still has a size and a position to drop onto.
 */
const place = (name: string, x: number): NodeData => group(name, [x, -180], [], { size: [150, 140] });

/**
 * The two places span -232 to -82 and -32 to 118, so they do not overlap. The ball's right edge,
 * -215, already reaches into place1.
 */
export default dropLevel(
  velto_kfw_level611,
  {
    ask: ['控制小球跳过', word('words', '本关'), '！'],
    hint: '要跳过的，先放到路上。',
    answer: '把题目里的“本关”拖到小球前面，再跳过去。',
    praise: '本关：被球跳过去，不丢人。',
  },
  ['words', place('place1', -157), place('place2', 43)],
  [
    thing('cloud', [-60, 290], 'cloud', 170),
    thing('item2', [-20, -80], 'deciduous-tree', 320, { click: tap('clickMusic') }),
    thing('ground', [-100, -265], { draw: 'box', fill: '#a8d672', radius: 12 }, [600, 76]),
    thing('ball', [-257, -188], 'soccer-ball', 84),
    key('jumpBtn', [0, -370], '跳', tap('jumpBtn'), [260, 100], YELLOW),
  ],
);
