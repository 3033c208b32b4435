import { CREAM, ground, thing } from './forms/scene.ts';
import { arc, drawLevel, filled } from './sets/drawing.ts';

export default drawLevel(
  {
    ask: '老板，来一份牛排！',
    hint: '盘子不能是空的。',
    answer: '在盘子中间画一块牛排。',
    praise: '七分熟，三分画功。',
  },
  {
    scene: [
      thing('customer', [0, 172], 'man-raising-hand', 300),
      ground('table', -200, { draw: 'box', fill: '#d9a066', radius: 10 }, 500),
      thing('plate', [0, -170], { draw: 'circle' }, [450, 340]),
      thing('rim', [0, -170], { draw: 'circle', fill: CREAM, line: 3 }, [350, 250]),
      thing('fork', [-290, -170], 'fork-and-knife', 150),
    ],
    ways: [arc([0, -170], [130, 90]), ...filled([0, -170], [220, 150])],
    done: [thing('steak', [0, -165], 'cut-of-meat', 280)],
  },
);
