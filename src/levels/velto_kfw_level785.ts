import { BLUE, thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const wing = [
  [40, 60],
  [310, -60],
  [310, -120],
  [40, -60],
] as const;
const left = wing.map(([x, y]) => [-x, y] as const);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '把飞机装完整。',
    hint: '一边翅膀飞不直。',
    answer: '照着左边，在右边画一只机翼。',
    praise: '女士们先生们，本次航班准点起飞。',
  },
  {
    scene: [
      trace('wing1', left, { fill: BLUE }),
      thing('tail', [0, -280], { draw: 'path', d: 'M50 0 L100 60 L0 60Z', view: [100, 60], fill: BLUE }, [220, 90]),
      thing('body', [0, 0], { draw: 'box', radius: 50 }, [100, 640]),
      thing('window', [0, 240], { draw: 'box', fill: '#4a4e69', radius: 20 }, [60, 50]),
    ],
    ways: [wing],
    done: [trace('wing2', wing, { fill: BLUE })],
  },
);
