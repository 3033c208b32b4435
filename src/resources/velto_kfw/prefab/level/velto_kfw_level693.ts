/*
 * Builds a shell game with a cheating clown: his nose is tapped to shut his eyes before a cup is
 * turned over.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level693 } from '../../../../levels/velto_kfw_level693.ts';

/**
 * The cup is upside down, 52 units wide at the top and 92 at the bottom, with the yellow band near
 * its lower edge.
 */
const CUP: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'path', view: [100, 110], d: 'M24 4H76L96 106H4Z', fill: '#f8414f' }, size: [170, 180] },
    { look: { draw: 'box', fill: '#ffd166', radius: 6, line: 4 }, size: [172, 22], at: [0, -68] },
  ],
};

/**
 * The cups end near y = -220, so the ball, reaching from -275 to -215, shows below the middle one.
 * The nose follows the clown in the list and lies on top of him with a tap handler of its own.
 */
export default dropLevel(
  velto_kfw_level693,
  {
    ask: '球在哪里？',
    hint: '他的眼睛，盯得太紧了。',
    answer: '小丑会偷换球：先点他的鼻子让他闭眼，再翻开杯子。',
    praise: '小丑：谁关的灯？',
  },
  [-210, 0, 210].map((x, i) => thing(`cup${i + 1}`, [x, -130], CUP, [176, 186], { z: 1 })),
  [
    thing('table', [0, -300], { draw: 'box', fill: '#c99a6b', radius: 12 }, [740, 60]),
    thing('ball', [0, -245], { draw: 'circle', fill: '#9be7c4' }, 60),
    thing('clown', [0, 210], 'clown-face', 330, { click: tap('clickMusic') }),
    thing('nose', [0, 208], { draw: 'circle', fill: '#f8312f', stroke: null }, 60, { click: tap('clickBtn') }),
  ],
);
