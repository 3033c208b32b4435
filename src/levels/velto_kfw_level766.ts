import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const top = arc([0, -40], [170, 150], 180, 0);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '老板，来个汉堡！',
    hint: '上面的面包呢？',
    answer: '在肉饼上方画一道弧，把面包盖上。',
    praise: '顾客：再来十个，打包！',
  },
  {
    scene: [
      thing('customer', [-230, 280], 'girl', 180),
      thing('meat', [0, -100], { draw: 'box', fill: '#8b4a2b', radius: 28 }, [350, 60]),
      thing('salad', [0, -62], { draw: 'waves', fill: '#7ac74f', height: 10 }, [370, 46]),
      thing('bun', [0, -165], { draw: 'box', fill: '#f0b562', radius: 36 }, [340, 76]),
    ],
    ways: [top],
    done: [
      trace('newBun', top, { fill: '#f0b562' }),
      ...[-80, 0, 80].map((x, i) =>
        thing(`seed${i}`, [x, 50 - Math.abs(x) / 4], { draw: 'circle', fill: '#fff3d6', line: 3 }, [26, 18]),
      ),
    ],
    tip: true,
  },
);
