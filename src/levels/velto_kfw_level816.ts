import { BLUE, CREAM, thing } from './forms/scene.ts';
import { arc, drawLevel } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const wheel = arc([170, -220], [85, 85], 90, 450);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '修车师傅，专治各种摊车。',
    hint: '摊车歪了，少个轮子。',
    answer: '在车的右下角，画一个圆轮子。',
    praise: '师傅收工：这车能推到明年。',
  },
  {
    scene: [
      thing('mechanic', [-240, 270], 'man-mechanic', 180),
      thing('wrench', [230, 270], 'wrench', 110),
      thing('cart', [0, -30], { draw: 'box', fill: BLUE, radius: 18 }, [540, 230]),
      thing('sign', [0, -20], { draw: 'box', fill: CREAM, radius: 12 }, [300, 110]),
      thing('words', [0, -20], { draw: 'text', lines: ['烤冷面'], size: 60 }, [300, 110]),
      thing('wheel1', [-170, -220], { draw: 'circle', fill: '#4a4e69' }, 170),
      thing('hub1', [-170, -220], { draw: 'circle' }, 60),
    ],
    ways: [wheel],
    done: [
      thing('wheel2', [170, -220], { draw: 'circle', fill: '#4a4e69' }, 170),
      thing('hub2', [170, -220], { draw: 'circle' }, 60),
    ],
  },
);
