/*
 * Makes a heart from two swans brought face to face on a lake, with a crab and a snail as
 * draggable decoys.
 */
import { BLUE, draggable, hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { filling } from '../../../../levels/sets/fill.ts';
import { velto_kfw_level191 } from '../../../../levels/velto_kfw_level191.ts';

/**
 * One swan is flipped through a layer so that the pair can mirror each other. The heart starts
 * hidden at the origin, with z 2 to lie above both birds.
 */
export default level(
  velto_kfw_level191,
  {
    ask: '爱心又丢了，\n再帮忙找一次！',
    hint: '谁和谁是一对儿？',
    answer: '把两只天鹅拖到一起，面对面，中间就是一颗爱心。',
    praise: '单身的螃蟹默默吐了个泡泡。',
  },
  [
    thing('lake', [0, -380], { draw: 'waves', fill: BLUE, height: 16 }, [1120, 1060]),
    thing('crab', [-250, -230], 'crab', 150, draggable),
    thing('snail', [250, -280], 'snail', 150, draggable),
    thing(
      'swan1',
      [230, 60],
      { draw: 'layers', layers: [{ look: 'swan', size: [185, 185], flip: true }] },
      185,
      draggable,
    ),
    thing('swan2', [-230, 130], 'swan', 185, draggable),
    hidden(filling(thing('star2', [0, 0], 'red-heart', 150, { z: 2 }))),
  ],
  { tick: [0, -330] },
);
