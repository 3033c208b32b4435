import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const stick = [
  [0, 330],
  [0, -330],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '冰糖葫芦，开卖啦！',
    hint: '拿什么串起来？',
    answer: '从上到下画一根竹签，把山楂串起来。',
    praise: '酸的甜的都有，就差一个你来买。',
  },
  {
    scene: [200, 90, -20, -130].map((y, i) => thing(`haw${i}`, [0, y], { draw: 'circle', fill: '#e5383b' }, 130)),
    ways: [stick],
    done: [
      trace(
        'newStick',
        [
          [0, 330],
          [0, -330],
        ],
        { stroke: '#d9a066', line: 16 },
      ),
      ...[200, 90, -20, -130].flatMap((y, i) => [
        thing(`sweet${i}`, [0, y], { draw: 'circle', fill: '#e5383b' }, 130),
        thing(`light${i}`, [-26, y + 28], { draw: 'circle', fill: '#fff', stroke: null }, [30, 18], { rotation: -35 }),
      ]),
    ],
  },
);
