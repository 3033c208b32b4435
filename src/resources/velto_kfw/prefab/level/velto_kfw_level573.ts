import { BoxSolid, CircleSolid, RigidBody } from '../../../../engine/bodies.ts';
import { type NodeData, type PartData, use } from '../../../../engine/scene-data.ts';
import { key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level573 } from '../../../../levels/velto_kfw_level573.ts';

const firm = (tag = 0): PartData[] => [use(BoxSolid, { tag, friction: 0 }), use(RigidBody, { type: 'static' })];
const cactus = (i: number, x: number): NodeData =>
  thing(`cactus${i}`, [x, -120], 'cactus', 130, {
    parts: [use(BoxSolid, { tag: 3, width: 80, height: 110 }), use(RigidBody, { type: 'static' })],
  });

export default level(
  velto_kfw_level573,
  {
    ask: '怎样才能吃到苹果呢？',
    hint: '她够不着，你够得着。',
    answer: '跳不到，就直接用手指把苹果拖给她。',
    praise: '苹果：我不是掉下来的，是被请下来的。',
  },
  [
    ...[1, 2, 3, 4].map((i) => ({ name: `wall${i}`, size: [10, 10] as const, parts: firm() })),
    thing('tree', [175, 40], 'deciduous-tree', 460),
    thing('ground', [0, -315], { draw: 'box', fill: ['#9be7c4', '#b5835a'], radius: 6 }, [2600, 260], {
      parts: firm(),
    }),
    cactus(1, 40),
    cactus(2, 170),
    cactus(3, 300),
    thing('woman', [-260, -125], 'girl', 120, {
      parts: [use(CircleSolid, { size: 55, friction: 0 }), use(RigidBody, { fixedRotation: true, allowSleep: false })],
    }),
    thing('apple', [200, 170], 'red-apple', 90, {
      parts: [use(CircleSolid, { tag: 2, size: 40 }), use(RigidBody, { gravityScale: 0, allowSleep: false })],
    }),
    thing('move1', [-240, -320], 'left-arrow', 120),
    thing('move2', [-80, -320], 'right-arrow', 120),
    key('goBtn', [200, -320], '跳', tap('jumpBtn'), [190, 116], YELLOW),
  ],
);
