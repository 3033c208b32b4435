import { person } from './forms/people.ts';
import { meadow } from './forms/places.ts';
import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';

const frame = { stroke: '#e63946', line: 14 };

export default drawLevel(
  {
    ask: '把自行车修好，一起去郊游吧！',
    hint: '一个轮子骑不远。',
    answer: '在右边画一个圆圆的车轮。',
    praise: '坐稳了，后座是你的。',
  },
  {
    scene: [
      meadow(-235),
      thing('sun', [265, 290], 'sun', 170),
      thing('wheel1', [-190, -110], { draw: 'circle', fill: null, line: 12 }, 260),
      trace(
        'frame',
        [
          [-190, -110],
          [-90, 60],
          [110, 60],
          [-20, -110],
          [-190, -110],
        ],
        frame,
      ),
      trace(
        'fork',
        [
          [190, -110],
          [100, 130],
          [150, 150],
        ],
        frame,
      ),
      trace(
        'post',
        [
          [-20, -110],
          [-110, 110],
        ],
        frame,
      ),
      thing('saddle', [-112, 122], { draw: 'box', fill: '#3b2f2f', radius: 14 }, [100, 30]),
      thing('pedal', [-20, -110], { draw: 'circle', fill: '#b8c4cf' }, 50),
    ],
    ways: [arc([190, -110], [125, 125])],
    done: [
      thing('wheel2', [190, -110], { draw: 'circle', fill: null, line: 12 }, 260),
      thing('basket', [180, 130], 'basket', 150),
      person('girl', [-95, 190], 'girl', 320, {
        shirt: '#9be7c4',
        hands: [
          [20, -6],
          [62, -12],
        ],
      }),
    ],
  },
);
