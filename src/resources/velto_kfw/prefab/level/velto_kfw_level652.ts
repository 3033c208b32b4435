import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, key, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level652 } from '../../../../levels/velto_kfw_level652.ts';

const post = (name: string, x: number): NodeData =>
  thing(name, [x, -30], { draw: 'box', fill: '#ffd166', radius: 8 }, [40, 270]);

export default dropLevel(
  velto_kfw_level652,
  {
    ask: '让左边拳手胜出。',
    hint: '光靠棉花拳套可不行。',
    answer: '把柱子上的石头塞进左边拳手的拳套，再开始。',
    praise: '裁判：拳套怎么一股石灰味？',
  },
  [thing('rock', [-322, 135], 'rock', 84, { z: 1 }), thing('stone', [-165, -20], 'rock', 84, { z: 1, opacity: 0 })],
  [
    thing('floor', [0, -185], { draw: 'box', radius: 6, fill: '#9bdcff' }, [740, 90]),
    ...[40, -20, -80].map((y, i) =>
      thing(`rope${i}`, [0, y], { draw: 'box', radius: 6, fill: '#e63946', line: 3 }, [740, 14]),
    ),
    post('post1', -322),
    post('post2', 335),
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
    ),
    group('boxer', [-210, -40], [thing('pic', [0, 0], 'own/boxer-guard', [220, 240])]),
    key('goBtn', [0, -330], '开始', tap('jumpBtn', 1), [260, 110], YELLOW),
  ],
);
