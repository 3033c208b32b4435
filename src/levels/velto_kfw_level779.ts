import { thing } from './forms/scene.ts';
import { drawLevel } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const gap = [
  [-36, 50],
  [-36, -35],
  [36, -35],
  [36, 50],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮他把牙变好看。',
    hint: '门牙漏风了。',
    answer: '在缺口的地方，画一颗方方的门牙。',
    praise: '说话不漏风了，笑得更大声了。',
  },
  {
    scene: [
      thing(
        'mouth',
        [0, 0],
        { draw: 'path', d: 'M2 8 Q50 0 98 8 Q96 78 50 78 Q4 78 2 8Z', view: [100, 80], fill: '#a8313c' },
        [560, 340],
      ),
      ...[-188, -112, 112, 188].map((x, i) =>
        thing(`tooth${i}`, [x, 70 + Math.abs(x) / 12], { draw: 'box', radius: 16 }, [74, 110]),
      ),
      thing('tongue', [0, -95], { draw: 'circle', fill: '#ff8fa3', line: 4 }, [260, 110]),
    ],
    ways: [gap],
    done: [
      thing('tooth5', [-37, 62], { draw: 'box', radius: 16 }, [74, 112]),
      thing('tooth6', [37, 62], { draw: 'box', radius: 16 }, [74, 112]),
    ],
  },
);
