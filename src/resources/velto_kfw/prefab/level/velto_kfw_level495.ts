/*
 * Builds a small physics scene: a girl on the left bank, a cake on the right, lava between them
 * and a plank that can bridge the pit. Everything solid is a static body except the girl, who
 * moves under physics.
 */
import { BoxSolid, CircleSolid, RigidBody } from '../../../../engine/bodies.ts';
import { type NodeData, type PartData, use } from '../../../../engine/scene-data.ts';
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level495 } from '../../../../levels/velto_kfw_level495.ts';

/**
 * Gives a node a frictionless solid and a static body. The tag tells contacts apart: 0 by default,
 * 2 for the cake and 3 for the lava.
 */
const firm = (tag = 0): PartData[] => [use(BoxSolid, { tag, friction: 0 }), use(RigidBody, { type: 'static' })];
/**
 * Both banks are 270 wide with their tops at y -120, so at x -240 and 240 they leave a pit from
 * -105 to 105.
 */
const ground = (name: string, x: number): NodeData =>
  thing(name, [x, -245], { draw: 'box', fill: ['#9be7c4', '#b5835a', '#b5835a'], radius: 6 }, [270, 250], {
    parts: firm(),
  });

/**
 * The plank's top is also at -120, level with the banks. At 290 long it rests 40 units on each
 * side once centred over the 210-wide pit. fixedRotation keeps the girl upright, and allowSleep
 * false keeps her body awake while she stands still.
 */
export default level(
  velto_kfw_level495,
  {
    ask: '如何吃到蛋糕？',
    hint: '右边的木板，能挪一挪吗？',
    answer: '把木板往左推，架在坑上，再按箭头走过去。',
    praise: '先修桥，后吃糕，基建狂魔。',
  },
  [
    ...[1, 2, 3, 4].map((i) => ({ name: `wall${i}`, size: [10, 10] as const, parts: firm() })),
    thing('lava', [0, -345], { draw: 'waves', fill: '#ff7b54', height: 12 }, [240, 60], { parts: firm(3) }),
    ground('bank1', -240),
    ground('bank2', 240),
    thing('beam', [215, -138], { draw: 'box', fill: '#d9a066', radius: 6 }, [290, 36], { parts: firm() }),
    thing('cake', [300, -62], 'shortcake', 110, { parts: firm(2) }),
    thing('woman', [-280, -55], 'girl', 120, {
      parts: [use(CircleSolid, { size: 55, friction: 0 }), use(RigidBody, { fixedRotation: true, allowSleep: false })],
    }),
    thing('move1', [-250, 130], 'left-arrow', 130),
    thing('move2', [250, 130], 'right-arrow', 130),
  ],
);
