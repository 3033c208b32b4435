import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const smile = arc([0, 30], [110, 80], 200, 340);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '猜猜这只小怪兽是什么表情？',
    hint: '它今天中奖了。',
    answer: '给它画一张往上弯的笑嘴。',
    praise: '怪兽笑了，隔壁的小孩哭了。',
  },
  {
    scene: [
      trace(
        'horn1',
        [
          [-120, 190],
          [-150, 290],
          [-60, 230],
        ],
        { fill: '#ffd166' },
      ),
      trace(
        'horn2',
        [
          [120, 190],
          [150, 290],
          [60, 230],
        ],
        { fill: '#ffd166' },
      ),
      thing('face', [0, 40], { draw: 'circle', fill: '#a78bfa' }, [420, 400]),
      ...[-85, 85].flatMap((x, i) => [
        thing(`eye${i}`, [x, 110], { draw: 'circle' }, 90),
        thing(`pupil${i}`, [x, 105], { draw: 'circle', fill: '#3b2f2f' }, 36),
      ]),
    ],
    ways: [smile],
    done: [trace('mouth', smile, { fill: '#a8313c', round: false })],
  },
);
