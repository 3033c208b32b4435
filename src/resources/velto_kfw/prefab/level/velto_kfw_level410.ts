/*
 * Puts a chick on a balance; the answer plucks its feathers with two fingers, since they count as
 * packaging. The feather node starts hidden.
 */
import { balance } from '../../../../levels/forms/props.ts';
import { hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level410 } from '../../../../levels/velto_kfw_level410.ts';

export default level(
  velto_kfw_level410,
  {
    ask: '小鸡的净重是多少？',
    hint: '净重，不能带包装。',
    answer: '毛也算包装。两根手指放在小鸡身上一起动，把毛拔光。',
    praise: '原来有一半的体重，是发型。',
  },
  [
    balance([0, -240], 'pointer', 60),
    thing('chick', [0, 20], 'front-facing-baby-chick', 330),
    hidden(thing('feather', [0, 0], 'feather', 80)),
  ],
);
