import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const horn = [
  [-20, 130],
  [220, 260],
  [220, -60],
  [-20, 60],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '喇叭一响，黄金万两！',
    hint: '喇叭口要越来越大。',
    answer: '从把手往右画，画出一个大大的喇叭口。',
    praise: '清仓大甩卖，最后三天，喊了三年。',
  },
  {
    scene: [
      thing('grip', [-110, 95], { draw: 'box', fill: '#b8c4cf', radius: 16 }, [170, 100]),
      thing('handle', [-120, -10], { draw: 'box', fill: '#4a4e69', radius: 16 }, [50, 150]),
      thing('seller', [-240, -250], 'man', 190),
      thing('shoe1', [60, -290], 'running-shoe', 130),
      thing('shoe2', [220, -290], 'running-shoe', 130),
    ],
    ways: [horn],
    done: [trace('newHorn', horn, { fill: '#e63946' }), thing('money1', [290, 300], 'money-with-wings', 110)],
  },
);
