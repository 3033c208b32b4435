import { CREAM, thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const handle = arc([0, 60], [90, 110], 180, 0);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮外卖小哥把订单打包好。',
    hint: '袋子没法提。',
    answer: '在袋子上面画一个弯弯的提手。',
    praise: '您的外卖已送达，汤一滴没洒。',
  },
  {
    scene: [
      thing('rider', [-230, 270], 'motor-scooter', 200),
      thing('noodle', [0, 30], 'steaming-bowl', 150),
      thing(
        'bag',
        [0, -140],
        { draw: 'path', d: 'M4 2 L96 2 L88 98 L12 98Z', view: [100, 100], fill: '#e8bb86' },
        [360, 330],
      ),
      thing('ticket', [0, -140], { draw: 'box', fill: CREAM, radius: 8 }, [170, 130]),
      thing('words', [0, -140], { draw: 'text', lines: ['加急', '多放辣'], size: 38 }, [170, 130]),
    ],
    ways: [handle],
    done: [trace('newHandle', handle, { stroke: '#8b5a2b', line: 18 })],
  },
);
