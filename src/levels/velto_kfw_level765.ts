import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const cable = [
  [130, 20],
  [130, -170],
  [-20, -230],
  [-180, -230],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮大爷看上球赛。',
    hint: '电视没通电。',
    answer: '从电视画一根电线，连到左边的插头上。',
    praise: '大爷：进了！球进了！',
  },
  {
    scene: [
      thing('tv', [130, 160], 'television', 300),
      thing('man', [-210, 160], 'old-man', 230),
      thing('plug', [-235, -230], 'electric-plug', 130, { rotation: 90 }),
    ],
    ways: [cable],
    done: [trace('cable', cable, { round: true }), thing('ball', [108, 148], 'soccer-ball', 90)],
  },
);
