/*
 * Sets a mosquito over a sleeper; the answer uses one still finger as bait and another to swat.
 */
import { group, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level392 } from '../../../../levels/velto_kfw_level392.ts';

/**
 * 'bed' has no children, so it gives an area of 750 by 934 without a picture.
 */
export default level(
  velto_kfw_level392,
  {
    ask: '打死这只蚊子！',
    hint: '它要的是血，你有手指。',
    answer: '一根手指按住屏幕不动当诱饵，等它来吸血，另一根拍它。',
    praise: '牺牲一口血，换来一觉到天亮。',
  },
  [
    thing('sleeper', [0, -250], 'person-in-bed', 400),
    thing('snore', [190, -70], 'zzz', 110),
    group('bed', [0, 0], [], { size: [750, 934] }),
    thing('mosquito', [-60, 180], 'mosquito', 180, { click: tap('clickCharacter') }),
  ],
);
