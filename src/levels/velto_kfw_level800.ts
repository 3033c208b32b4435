import { BLUE, thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const crack = [
  [70, 20],
  [230, -120],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '鱼缸漏水了，快修好！',
    hint: '裂缝在右边，贴住它。',
    answer: '沿着裂缝斜着画一道，把它贴上。',
    praise: '鱼：差点就上岸了。',
  },
  {
    scene: [
      thing('tank', [0, -30], { draw: 'box', fill: '#e8f6ff', radius: 30 }, [580, 420]),
      thing('water', [0, -90], { draw: 'waves', fill: BLUE, height: 12 }, [560, 280]),
      thing('fish1', [-140, -60], 'tropical-fish', 140),
      thing('fish2', [-60, -160], 'fish', 110),
      trace(
        'crackLine',
        [
          [70, 20],
          [110, 5],
          [120, -45],
          [170, -55],
          [180, -100],
          [230, -120],
        ],
        { line: 7 },
      ),
      thing('drops', [250, -240], 'sweat-droplets', 100),
    ],
    ways: [crack],
    done: [
      trace('tape', crack, { stroke: '#f3c78f', line: 60 }),
      trace(
        'tapePad',
        [
          [125, -28],
          [175, -72],
        ],
        { stroke: '#d99c5b', line: 44 },
      ),
    ],
  },
);
