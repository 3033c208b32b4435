import { meadow } from './forms/places.ts';
import { hidden, level, thing } from './forms/scene.ts';
import { PluckedChick } from './sets/chick.ts';

export class velto_kfw_level494 extends PluckedChick {}

export default level(
  velto_kfw_level494,
  {
    ask: '看看这只小鸡的底细。',
    hint: '两根手指，捏住了拔。',
    answer: '捏住小鸡往外扯，多扯几下，把毛拔光。',
    praise: '小鸡：还好我穿了裤衩。',
  },
  [
    meadow(-200),
    thing('chick', [0, -20], 'front-facing-baby-chick', 420),
    hidden(thing('feather', [0, 0], 'feather', 80)),
  ],
);
