import { BoxSolid, PolygonSolid, RigidBody } from '../../../../engine/bodies.ts';
import { use } from '../../../../engine/scene-data.ts';
import { balance } from '../../../../levels/forms/props.ts';
import { group, hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level451 } from '../../../../levels/velto_kfw_level451.ts';

export default level(
  velto_kfw_level451,
  {
    ask: '给母鸡称重。',
    hint: '她肚子里还揣着东西呢。',
    answer: '带着蛋称不准：抓住母鸡不停地晃，晃出 4 个蛋再上秤。',
    praise: '母鸡：轻了四个蛋，头也晕了四圈。',
  },
  [
    ...[1, 2, 3, 4].map((i) => ({
      name: `wall${i}`,
      size: [10, 10] as const,
      parts: [use(BoxSolid), use(RigidBody, { type: 'static' })],
    })),
    thing('floor', [0, -405], { draw: 'path', view: [1420, 20], d: 'M10 10H1410', fill: null }, [1420, 20]),
    balance([130, -260], 'point'),
    group('eggsBox', [0, 0], []),
    hidden(
      thing('egg', [0, 0], 'egg', 84, {
        parts: [
          use(PolygonSolid, {
            points: [
              [0, -36],
              [22, -28],
              [28, -8],
              [18, 22],
              [0, 36],
              [-18, 22],
              [-28, -8],
              [-22, -28],
            ].map(([x, y]) => ({ x, y })),
            restitution: 0.3,
          }),
          use(RigidBody),
        ],
      }),
    ),
    thing('hen', [-210, 170], 'own/hen', 260),
  ],
);
