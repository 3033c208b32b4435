/*
 * Lays out an endless shooting game inside a masked play area. The hero, score and countdown are
 * live nodes, while bullet, enemy and boss are hidden patterns kept outside that area. Collision
 * outlines are given as polygons that follow the pictures as drawn.
 */
import { PolygonCollider } from '../../../../engine/colliders.ts';
import type { Shape } from '../../../../engine/look/shapes.ts';
import { Mask } from '../../../../engine/mask.ts';
import { use } from '../../../../engine/scene-data.ts';
import { BLUE, group, hidden, level, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level2000 } from '../../../../levels/velto_kfw_level2000.ts';

/**
 * Shared by the masked content, both roots and the countdown cover, so their local coordinates
 * agree.
 */
const AREA = [750, 940] as const;
/**
 * The turn is applied to the picture inside the node, so the node itself stays unrotated and its
 * outline and children keep upright axes.
 */
const plane = (look: string, size: number, rotation: number): Shape => ({
  draw: 'layers',
  layers: [{ look, size: [size, size], rotation }],
});
/**
 * Points are local to the node and listed around the edge; the hero's first is its nose at [0,
 * 70], the enemy's is at [0, -56].
 */
const outline = (...shape: [number, number][]) => ({
  parts: [use(PolygonCollider, { shape: shape.map(([x, y]) => ({ x, y })) })],
});
const cloud = (i: number, x: number, y: number, size: number) =>
  thing(`cloud${i}`, [x, y], { draw: 'picture', name: 'cloud', fill: '#d8f1ff' }, size);

/**
 * Order sets the layers: clouds, bullets, enemies, hero, score, then the cover that blocks
 * touches. The score is anchored on its left edge, so more digits grow to the right and leave the
 * caption clear.
 */
export default level(
  velto_kfw_level2000,
  {
    ask: '打下所有的飞机！',
    hint: '按住飞机，左右躲。',
    answer: '飞机没有尽头，能打多少算多少。500 分会来两个打不掉的大家伙。',
    praise: '王牌飞行员，请下飞机领饭。',
  },
  [
    thing('content', [0, -40], { draw: 'box', radius: 0, fill: BLUE }, AREA, {
      parts: [use(Mask)],
      children: [
        cloud(1, -230, 220, 210),
        cloud(2, 210, 20, 250),
        cloud(3, -170, -220, 170),
        group('bulletRoot', [0, 0], [], { size: AREA }),
        group('enemyRoot', [0, 0], [], { size: AREA }),
        thing('hero', [0, -335], plane('airplane', 140, -45), 150, {
          ...outline([0, 70], [68, -14], [26, -66], [-26, -66], [-68, -14]),
          children: [
            { name: 'mouth1', at: [-34, 46] },
            { name: 'mouth2', at: [34, 46] },
          ],
        }),
        group(
          'scoreNode',
          [0, 425],
          [text('caption', [-40, 0], '积分：', 44), text('score', [16, 0], '0', 44, { anchor: [0, 0.5] })],
        ),
        thing('maskNode', [0, 0], { draw: 'box', radius: 0, fill: 'rgba(59, 47, 47, 0.3)', stroke: null }, AREA, {
          blocks: true,
          children: [text('time', [0, 40], '3', 260, { text: { text: '3', size: 260, color: '#fff' } })],
        }),
      ],
    }),
    hidden(
      thing('bulletPrefab', [0, 0], { draw: 'box', radius: 8, fill: YELLOW, line: 3 }, [14, 36], {
        ...outline([0, 18], [7, 0], [0, -18], [-7, 0]),
      }),
    ),
    hidden(
      thing('enemyPrefab', [0, 0], plane('small-airplane', 120, 135), 120, {
        ...outline([0, -56], [58, -12], [20, 52], [-20, 52], [-58, -12]),
      }),
    ),
    hidden(
      thing('bossPrefab', [0, 0], plane('flying-saucer', 200, -12), 200, {
        ...outline([-94, 24], [-20, 80], [40, 80], [94, 10], [40, -34], [-50, -30]),
      }),
    ),
  ],
);
