/*
 * Spreads four fish over a water panel, each 230 in size so that none starts as the largest; the
 * answer drags them together until one is left.
 */
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level388 } from '../../../../levels/velto_kfw_level388.ts';

export default level(
  velto_kfw_level388,
  {
    ask: '找出最大的鱼！',
    hint: '大鱼是怎么长大的？',
    answer: '大鱼吃小鱼：把鱼拖到一起，最后剩下的就是最大的。',
    praise: '吃饱的那条让我谢谢你。',
  },
  [
    thing('water', [0, -20], { draw: 'box', fill: '#bfe9fb' }, [710, 790]),
    thing('fish1', [-210, 230], 'fish', 230),
    thing('fish2', [200, 120], 'tropical-fish', 230),
    thing('fish3', [180, -110], 'blowfish', 230),
    thing('fish4', [-190, -250], 'shark', 230),
  ],
);
