import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const globe = arc([0, 60], [175, 175], 90, 450);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '一笔画出一个地球仪。',
    hint: '架子上少个球。',
    answer: '在弯弯的架子里，画一个大圆。',
    praise: '世界这么大，你一笔就画完。',
  },
  {
    scene: [
      trace('stand', arc([0, 60], [225, 225], 100, 290), { stroke: '#b5835a', line: 20 }),
      thing('foot', [0, -235], { draw: 'box', fill: '#b5835a', radius: 10 }, [40, 110]),
      thing('base', [0, -300], { draw: 'box', fill: '#b5835a', radius: 20 }, [260, 44]),
    ],
    ways: [globe],
    done: [thing('earth', [0, 60], 'globe-showing-asia-australia', 380)],
  },
);
