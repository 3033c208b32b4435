/*
 * Shows a sleeping boy, three noisy decoys and a door whose handle is the real answer. The mother
 * and the startled mark are laid out from the start but hidden.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { hidden, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level489 } from '../../../../levels/velto_kfw_level489.ts';

/**
 * The handle is a node of its own over the door, so it can take the swipe. Its bar spans -40 to 24
 * and its knob -2 to 38, both inside the 90-wide box. item5 is an area without a look, centred on
 * the bed at [-150, 50], and carries the startled mark along as its child.
 */
export default dropLevel(
  velto_kfw_level489,
  {
    ask: '小明睡过头了，快叫醒他！',
    hint: '谁进来，他一秒就醒？',
    answer: '把门把手往下一划，妈妈进来了，他立刻就醒。',
    praise: '全世界最准的闹钟，叫“妈”。',
  },
  [
    thing('item1', [-220, -300], 'alarm-clock', 160),
    thing('item2', [0, -300], 'loudspeaker', 160),
    thing('item3', [220, -300], 'rooster', 160),
    thing(
      'item4',
      [226, 47],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: YELLOW }, size: [40, 40], at: [18, 0] },
          { look: { draw: 'box', fill: YELLOW, radius: 8 }, size: [64, 22], at: [-8, 0] },
        ],
      },
      [90, 70],
    ),
    {
      name: 'item5',
      at: [-150, 50],
      size: [300, 220],
      children: [hidden(thing('startled', [50, 170], 'exclamation-question-mark', 110))],
    },
  ],
  [
    thing('door', [180, 82], 'door', 400),
    hidden(thing('woman', [185, 42], 'woman', 210)),
    thing('bed', [-150, 50], 'person-in-bed', 330),
    thing('floor', [0, -95], { draw: 'path', view: [1420, 20], d: 'M10 10H1410', fill: null, line: 6 }, [1420, 20]),
  ],
);
