import type { Layer } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, INK, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level671 } from '../../../../levels/velto_kfw_level671.ts';

const eye = (x: number): Layer => ({ look: { draw: 'circle', fill: '#fff', line: 3 }, size: [48, 52], at: [x, 20] });
const pupil = (x: number): Layer => ({ look: { draw: 'circle', fill: INK }, size: [20, 22], at: [x, 0] });

export default dropLevel(
  velto_kfw_level671,
  {
    ask: '帮猫拿到鱼！',
    hint: '狗只有一张脸，一次只看一边。',
    answer: '先点一下狗，让它看左边，再把猫拖到鱼那里。',
    praise: '这叫声东击西，喵。',
  },
  [
    thing('item1', [150, -290], 'cat', 220, { z: 1 }),
    group(
      'item2',
      [-210, 30],
      [
        thing(
          'pic',
          [0, 0],
          {
            draw: 'layers',
            layers: [{ look: 'dog-face', size: [260, 260] }, eye(-30), eye(30)],
          },
          260,
        ),
        group(
          'eyes',
          [5, 20],
          [
            thing(
              'gaze',
              [330, 0],
              {
                draw: 'polygon',
                points: [
                  [-200, 20],
                  [200, 170],
                  [200, -170],
                  [-200, -20],
                ],
                fill: '#ffe27a',
                stroke: null,
              },
              [400, 340],
              { opacity: 110 },
            ),
            thing('pupils', [0, 0], { draw: 'layers', layers: [pupil(-30), pupil(30)] }, [140, 30]),
          ],
        ),
      ],
      { size: [220, 240] },
    ),
    thing('item3', [190, 245], 'fish', 170),
  ],
);
