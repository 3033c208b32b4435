/*
 * Shows three identical unlit bulbs, where holding a finger on the middle one brings out its
 * warmth.
 */
import { hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level598 } from '../../../../levels/velto_kfw_level598.ts';

/**
 * Ten short spokes, 36 degrees apart, in a 300 by 300 view.
 */
const rays = Array.from({ length: 10 }, (_, i) => {
  // A full circle split in tenths, in radians.
  const turn = (i / 10) * Math.PI * 2;
  // Sine for x and cosine for y start the circle at the top.
  const [x, y] = [Math.sin(turn), Math.cos(turn)];
  // Path y grows downwards, hence the minus: spoke 0 is M150 32L150 8.
  return `M${150 + x * 118} ${150 - y * 118}L${150 + x * 142} ${150 - y * 142}`;
}).join('');

/**
 * Index 1, item2, alone gets the hidden glow child.
 */
export default level(
  velto_kfw_level598,
  {
    ask: '小明刚刚用过哪个灯泡？\n用手摸摸看。',
    hint: '摸一下可不够，要焐一会儿。',
    answer: '刚关掉的灯泡还是热的。手指在中间那个上多按一会儿。',
    praise: '摸灯破案，温度从不说谎。',
  },
  [
    ...[-235, 0, 235].map((x, i) =>
      thing(`item${i + 1}`, [x, 40], 'own/bulb-off', 210, {
        children:
          i === 1
            ? [
                hidden(
                  thing(
                    'glow',
                    [0, 22],
                    { draw: 'path', view: [300, 300], d: rays, fill: null, stroke: '#ffb02e', line: 10 },
                    300,
                  ),
                ),
              ]
            : [],
      }),
    ),
    thing('boy', [0, -270], 'boy', 170),
  ],
);
