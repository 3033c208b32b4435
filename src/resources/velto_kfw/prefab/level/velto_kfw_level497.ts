/*
 * Lays out a side-scrolling jump: a snail stays on the left while a track of obstacles and a
 * finish flag hangs in one group, so moving the group moves the whole course. Colliders carry tags
 * that say what the snail has met.
 */
import { BoxCollider } from '../../../../engine/colliders.ts';
import { type NodeData, use } from '../../../../engine/scene-data.ts';
import { GREEN, group, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level497 } from '../../../../levels/velto_kfw_level497.ts';

/**
 * Returns only the collider part, to be merged into a thing. The tags used are 0 for the snail, 1
 * for an obstacle and 3 for the finish.
 */
const meeting = (tag: number, width: number, height: number, offset = 0): Partial<NodeData> => ({
  parts: [use(BoxCollider, { tag, width, height, offset: { x: 0, y: offset } })],
});

/**
 * Obstacle x values are relative to plank, whose y of -225 is the top of the grass. The finish
 * collider is 1200 tall and raised by 400, so it reaches from -330 to 870 and a jump cannot clear
 * it.
 */
export default level(
  velto_kfw_level497,
  {
    ask: '跳起来！',
    hint: '看着路跳，不是看着题跳。',
    answer: '点“开始”，遇到障碍点屏幕跳过去，一直跳到终点。',
    praise: '谁说蜗牛只会爬？',
  },
  [
    thing('grass', [0, -290], { draw: 'box', fill: GREEN, radius: 6 }, [1400, 130]),
    group(
      'plank',
      [0, -225],
      [
        thing('duck1', [520, 55], 'cactus', 120, meeting(1, 60, 90)),
        thing('item3', [1060, 45], 'rock', 120, meeting(1, 80, 70)),
        thing('water', [1560, 55], 'fire', 120, meeting(1, 60, 90)),
        thing('destination', [2050, 95], 'chequered-flag', 200, meeting(3, 100, 1200, 400)),
      ],
    ),
    { name: 'content', size: [750, 930] },
    thing(
      'snail',
      [-230, -175],
      { draw: 'layers', layers: [{ look: 'snail', size: [130, 130], flip: true }] },
      130,
      meeting(0, 80, 70),
    ),
    key('goBtn', [0, 150], '开始', tap('goBtn'), [240, 110], YELLOW),
  ],
);
