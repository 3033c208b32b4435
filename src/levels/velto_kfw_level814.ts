import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const goods = [-180, 0, 180].map((x) => arc([x, 10], [62, 62], 90, 450));

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '小摊空空的，把货摆满。',
    hint: '一个一个画，三个就够。',
    answer: '在摊位上画三个圆，水果就摆满了。',
    praise: '开张！第一单算你的。',
  },
  {
    scene: [
      thing('roof', [0, 290], { draw: 'box', fill: '#e63946', radius: 14 }, [640, 80]),
      ...[-240, -80, 80, 240].map((x, i) =>
        thing(`stripe${i}`, [x, 290], { draw: 'box', radius: 2, line: 3 }, [70, 74]),
      ),
      trace(
        'pole1',
        [
          [-290, 250],
          [-290, -60],
        ],
        { stroke: '#8b5a2b', line: 16 },
      ),
      trace(
        'pole2',
        [
          [290, 250],
          [290, -60],
        ],
        { stroke: '#8b5a2b', line: 16 },
      ),
      thing('table', [0, -140], { draw: 'box', fill: '#d9a066', radius: 14 }, [640, 160]),
      thing('wheel1', [-190, -250], { draw: 'circle', fill: '#4a4e69' }, 110),
      thing('wheel2', [190, -250], { draw: 'circle', fill: '#4a4e69' }, 110),
    ],
    ways: goods,
    done: [
      thing('melon', [-180, 10], 'own/watermelon', 140),
      thing('apple', [0, 10], 'red-apple', 140),
      thing('orange', [180, 10], 'tangerine', 140),
    ],
    tip: true,
  },
);
