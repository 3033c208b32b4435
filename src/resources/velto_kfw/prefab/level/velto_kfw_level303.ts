/*
 * Places a rabbit and an empty hole side by side on a field, for a puzzle solved by holding both
 * spots at once with two fingers.
 */
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level303 } from '../../../../levels/velto_kfw_level303.ts';

export default level(
  velto_kfw_level303,
  {
    ask: '猜你抓不到我。',
    hint: '两只手，两个洞。',
    answer: '两根手指同时按住两个洞，兔子就没处躲了。',
    praise: '兔子：你不讲武德！',
  },
  [
    thing('field', [0, -40], { draw: 'box', fill: '#cdeecb' }, [700, 560]),
    thing('book1', [-175, -40], 'rabbit-face', 300),
    thing('book2', [175, -40], 'hole', 300),
  ],
);
