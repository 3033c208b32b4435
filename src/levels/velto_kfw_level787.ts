import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const paper = [
  [105, 140],
  [105, -110],
  [245, -110],
  [245, 140],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '上厕所没纸了，怎么办？',
    hint: '没有就画一卷。',
    answer: '从纸筒往下，画一截长长的卫生纸。',
    praise: '雪中送炭，厕中送纸。',
  },
  {
    scene: [
      thing('toilet', [-150, -130], 'toilet', 330),
      thing('man', [-150, 170], 'face-with-open-mouth', 170),
      thing('bar', [175, 150], { draw: 'box', fill: '#b5835a', radius: 16 }, [230, 46]),
    ],
    ways: [paper],
    done: [trace('sheet', paper, { fill: '#fff' }), thing('roll', [175, 150], { draw: 'box', radius: 26 }, [150, 90])],
  },
);
