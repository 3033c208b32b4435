import { BoxCollider } from '../../../../engine/colliders.ts';
import { type PartData, use } from '../../../../engine/scene-data.ts';
import { group, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level574 } from '../../../../levels/velto_kfw_level574.ts';

const body = (width: number): PartData[] => [use(BoxCollider, { width, height: 200 })];

export default level(
  velto_kfw_level574,
  {
    ask: '赢得拳击比赛。',
    hint: '谁说你只能当小个子？',
    answer: '把头顶的箭头拖给大块头，换他出拳！',
    praise: '打不过就加入，拳坛真理。',
  },
  [
    thing('floor', [0, -185], { draw: 'box', radius: 6, fill: '#9bdcff' }, [740, 90]),
    ...[40, -20, -80].map((y, i) =>
      thing(`rope${i}`, [0, y], { draw: 'box', radius: 6, fill: '#e63946', line: 3 }, [740, 14]),
    ),
    group(
      'champion',
      [190, 20],
      [
        thing(
          'pic',
          [0, 0],
          { draw: 'layers', layers: [{ look: 'own/champion-guard', size: [340, 370], flip: true }] },
          [340, 370],
        ),
      ],
      { size: [300, 370], parts: body(140), click: tap('playBtnSound', 0) },
    ),
    group(
      'boxer',
      [-210, -40],
      [
        thing('pic', [0, 0], 'own/boxer-guard', [220, 240]),
        thing(
          'marker',
          [0, 175],
          { draw: 'path', view: [100, 90], d: 'M35 5L65 5L65 45L92 45L50 85L8 45L35 45Z', fill: '#ffd166' },
          [100, 90],
        ),
      ],
      { size: [160, 240], parts: body(100), click: tap('playBtnSound', 0) },
    ),
    thing('move1', [-260, -330], 'left-arrow', 130),
    thing('move2', [-90, -330], 'right-arrow', 130),
    key('goBtn', [200, -330], '出拳', tap('jumpBtn', 1), [240, 120], YELLOW),
  ],
);
