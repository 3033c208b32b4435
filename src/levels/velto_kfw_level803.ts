import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const rope = [
  [-160, 130],
  [-90, 20],
  [30, 10],
  [70, -90],
  [140, -150],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮宇航员安全地漫游太空。',
    hint: '飘远了可没人送回来。',
    answer: '画一根绳子，把宇航员和火箭连起来。',
    praise: '放风筝，放的是自己。',
  },
  {
    scene: [
      thing('sky', [0, -10], { draw: 'box', fill: '#2b3a67', radius: 30 }, [700, 800]),
      thing('star1', [-270, -180], 'star', 44),
      thing('star2', [270, 230], 'star', 56),
      thing('star3', [-60, -320], 'star', 36),
      thing('rocket', [-220, 210], 'rocket', 230),
      thing('man', [210, -200], 'astronaut', 210),
    ],
    ways: [rope],
    done: [trace('newRope', rope, { stroke: '#fff', round: true })],
  },
);
