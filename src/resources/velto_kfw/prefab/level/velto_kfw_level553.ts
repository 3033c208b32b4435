import { BoxCollider } from '../../../../engine/colliders.ts';
import { type PartData, use } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level553 } from '../../../../levels/velto_kfw_level553.ts';

const body = (tag: number, width: number, height: number): PartData[] => [use(BoxCollider, { tag, width, height })];

export default dropLevel(
  velto_kfw_level553,
  {
    ask: '帮小明泡碗方便面！',
    hint: '泡面要焖，盖子在你手上。',
    answer: '先放面饼，再倒热水，最后用手指捂住碗，数三秒。',
    praise: '小明：闻着味，隔壁全醒了。',
  },
  [
    thing('item1', [-240, 160], 'own/noodle-cake', 160, { parts: body(1, 120, 90) }),
    group(
      'item2',
      [0, -190],
      [
        thing('bowl', [0, 0], 'own/bowl-empty', 270),
        thing(
          'steam',
          [0, 165],
          {
            draw: 'path',
            view: [180, 100],
            d: 'M30 95Q5 70 30 50T30 8M90 95Q65 70 90 50T90 8M150 95Q125 70 150 50T150 8',
            fill: null,
            stroke: '#b8b2c4',
            line: 9,
          },
          [180, 100],
          { opacity: 0 },
        ),
      ],
      { size: [270, 250], parts: body(2, 200, 130) },
    ),
    group(
      'item3',
      [230, 190],
      [
        thing('kettle', [0, 0], 'teapot', 200),
        thing(
          'stream',
          [-96, -128],
          { draw: 'path', view: [60, 170], d: 'M50 4Q20 30 18 166', fill: null, stroke: '#5bb8f0', line: 16 },
          [60, 170],
          { opacity: 0 },
        ),
      ],
      { size: [200, 200], parts: body(3, 130, 120) },
    ),
    thing('item4', [-270, -330], 'chopsticks', 150),
  ],
  [
    thing('boy', [0, 300], 'boy', 150),
    thing('table', [0, -365], { draw: 'box', radius: 10, fill: '#d9a066' }, [730, 100]),
  ],
);
