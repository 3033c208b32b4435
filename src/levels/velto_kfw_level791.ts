import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const ball = arc([170, -130], [105, 105], 90, 450);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '小猫在玩什么？',
    hint: '圆圆的，一扯一地毛线。',
    answer: '在小猫的爪子前面，画一个圆圆的毛线球。',
    praise: '奶奶：我织了一半的毛衣呢？',
  },
  {
    scene: [
      thing('cat', [-130, 10], 'cat', 400, { scale: [-1, 1] }),
      trace(
        'thread',
        [
          [240, -220],
          [300, -250],
          [350, -215],
        ],
        { stroke: '#e76f51', round: true },
      ),
    ],
    ways: [ball],
    done: [thing('yarn', [170, -130], 'yarn', 260)],
  },
);
