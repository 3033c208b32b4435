import { BoxSolid, CircleSolid, PolygonSolid, RigidBody } from '../../../../engine/bodies.ts';
import { RED } from '../../../../engine/look/shapes.ts';
import { type PartData, use } from '../../../../engine/scene-data.ts';
import { level, startKey, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level429 } from '../../../../levels/velto_kfw_level429.ts';

const firm = (tag = 0): PartData[] => [use(BoxSolid, { tag }), use(RigidBody, { type: 'static' })];

export default level(
  velto_kfw_level429,
  {
    ask: '请接住乒乓球。',
    hint: '谁说要等发球才能接？',
    answer: '别点开始。先把球拍移到球下面，再把球往下拖到拍上。',
    praise: '乒乓球：你倒是等我出发啊！',
  },
  [
    ...[0, 0, 3, 0].map((tag, i) => ({ name: `wall${i + 1}`, size: [10, 10] as const, parts: firm(tag) })),
    thing('table', [0, -420], { draw: 'box', fill: '#2a9d8f', radius: 6 }, [740, 44]),
    thing(
      'racket',
      [-170, -240],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#c98f5b', radius: 8 }, size: [100, 24], at: [-90, 0] },
          { look: { draw: 'circle', fill: RED }, size: [190, 50], at: [40, 0] },
        ],
      },
      [280, 60],
      {
        parts: [
          // Its top slopes to both sides, so that nothing stays there.
          use(PolygonSolid, {
            points: [
              { x: -130, y: -14 },
              { x: 130, y: -14 },
              { x: 47, y: 24 },
            ],
            restitution: 0.8,
          }),
          use(RigidBody, { type: 'static' }),
        ],
      },
    ),
    thing('ball', [90, 250], { draw: 'circle', fill: '#fff' }, 76, {
      parts: [use(CircleSolid, { restitution: 0.8 }), use(RigidBody, { bullet: true })],
    }),
    startKey('startBtn', [-200, 60], '开 始', tap('startBtn')),
  ],
);
