import { BLUE, thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const cut = [
  [-110, 170],
  [110, 170],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '美人鱼被抓住了，救救她！',
    hint: '绳子怕什么？',
    answer: '在绳子上横着画一刀，把它割断。',
    praise: '渔夫：我钓到了一个教训。',
  },
  {
    scene: [
      thing('sea', [0, -300], { draw: 'waves', fill: BLUE, height: 16 }, [760, 270]),
      thing('mermaid', [0, -90], 'own/mermaid-scared', [340, 290]),
    ],
    gone: [
      trace(
        'rope',
        [
          [0, 380],
          [0, 50],
        ],
        { stroke: '#8b5a2b', line: 14 },
      ),
    ],
    ways: [cut],
    done: [
      trace(
        'rest1',
        [
          [0, 380],
          [0, 215],
        ],
        { stroke: '#8b5a2b', line: 14 },
      ),
      trace(
        'rest2',
        [
          [0, 120],
          [25, 50],
        ],
        { stroke: '#8b5a2b', line: 14 },
      ),
      thing('scissors', [130, 165], 'scissors', 140, { rotation: -90 }),
    ],
  },
);
