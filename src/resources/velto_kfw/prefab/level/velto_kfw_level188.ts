/*
 * Pins a boy under a mountain that the player simply drags away, with the celebration prepared but
 * hidden.
 */
import { draggable, group, hidden, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level188 } from '../../../../levels/velto_kfw_level188.ts';

/**
 * The large boy is listed before the mountain and so lies behind it, while z 1 keeps the small
 * trapped one in front.
 */
export default level(
  velto_kfw_level188,
  {
    ask: '小迷糊被压在山下了，\n快帮他脱身！',
    hint: '这山，也没有多重嘛。',
    answer: '按住大山，直接拖到一边去。',
    praise: '愚公：早说能用手拖啊！',
  },
  [
    hidden(
      group(
        'all',
        [0, 0],
        [thing('party', [-210, 130], 'party-popper', 170), thing('sparkles', [210, 130], 'sparkles', 150)],
      ),
    ),
    hidden(thing('animation2', [-50, -60], 'boy', 320)),
    thing('drag', [-50, 20], 'own/five-peaks', 500, draggable),
    thing('animation1', [-50, -235], 'boy', 180, { z: 1 }),
    text('text1', [-240, -270], '救命！', 50, { rotation: -10 }),
    text('text2', [160, -270], '好重啊……', 50, { rotation: 10 }),
  ],
  { tick: [-50, -310] },
);
