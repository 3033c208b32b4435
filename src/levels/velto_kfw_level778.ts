import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const heart = [
  [0, 110],
  [70, 190],
  [170, 180],
  [205, 80],
  [160, -20],
  [80, -120],
  [0, -200],
  [-80, -120],
  [-160, -20],
  [-205, 80],
  [-170, 180],
  [-70, 190],
  [0, 110],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '一笔画出一颗爱心。',
    hint: '跟着虚线走。',
    answer: '沿着虚线，从中间出发，画一圈回来。',
    praise: '这颗心，一笔都没有犹豫。',
  },
  {
    scene: [thing('from', [0, 110], { draw: 'circle', fill: '#ff8fa3' }, 34)],
    ways: [heart],
    guide: true,
    done: [trace('heart', heart, { fill: '#e63946', round: true })],
  },
);
