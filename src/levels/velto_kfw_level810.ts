import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const bar = [
  [-170, 220],
  [170, 220],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '该开始健身了。',
    hint: '两个铁饼，中间连一下。',
    answer: '在两个铁饼中间，画一根横杆。',
    praise: '再来一组！这句话已经说第八遍了。',
  },
  {
    scene: [
      thing('man', [0, -110], 'man', 260),
      trace(
        'arm1',
        [
          [-100, -190],
          [-190, -60],
          [-120, 190],
        ],
        { stroke: '#ffc46b', line: 40 },
      ),
      trace(
        'arm2',
        [
          [100, -190],
          [190, -60],
          [120, 190],
        ],
        { stroke: '#ffc46b', line: 40 },
      ),
      ...[-1, 1].flatMap((side) => [
        thing(`plate${side}`, [side * 215, 220], { draw: 'box', fill: '#4a4e69', radius: 14 }, [54, 210]),
        thing(`small${side}`, [side * 270, 220], { draw: 'box', fill: '#4a4e69', radius: 12 }, [40, 140]),
      ]),
    ],
    ways: [bar],
    done: [thing('newBar', [0, 220], { draw: 'box', fill: '#b8c4cf', radius: 10 }, [420, 28])],
  },
);
