import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const wall = [
  [180, 150],
  [180, -210],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '钱不安全了，把保险柜修好！',
    hint: '少一面，等于没有。',
    answer: '在右边从上往下画一条，把柜子封住。',
    praise: '小偷：我明明看见有洞的。',
  },
  {
    scene: [
      trace(
        'safe',
        [
          [180, 160],
          [-180, 160],
          [-180, -220],
          [180, -220],
        ],
        { stroke: '#5f6f7d', line: 34 },
      ),
      thing('money1', [-60, -120], 'money-bag', 160),
      thing('money2', [80, -130], 'money-bag', 130),
      thing('gold', [10, 50], 'coin', 100),
      thing('thief', [290, 240], 'ninja', 130),
    ],
    ways: [wall],
    done: [
      trace(
        'newWall',
        [
          [180, 160],
          [180, -220],
        ],
        { stroke: '#5f6f7d', line: 34 },
      ),
      thing('lock', [180, -30], 'locked', 90),
    ],
  },
);
