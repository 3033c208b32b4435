/*
 * Builds a light puzzle: two mirrors are turned by taps, then a tap on the sun sends its light to
 * the coffee. Three beams lie ready along the path with no visible width, and the steam over the
 * cup starts hidden.
 */
import type { Layer, Shape } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level690 } from '../../../../levels/velto_kfw_level690.ts';

/**
 * Names count from 1 but the tap passes i from 0, so mirror1 calls turn with 0. The z of 1 keeps
 * the mirror in front of the beams.
 */
const mirror = (i: number, y: number): NodeData =>
  thing(
    `mirror${i + 1}`,
    [-200, y],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', fill: '#d9f4ff', radius: 6 }, size: [34, 140] },
        ...[-66, 66].map(
          (end): Layer => ({ look: { draw: 'box', fill: '#8c5543', radius: 6 }, size: [48, 20], at: [0, end] }),
        ),
      ],
    },
    150,
    { click: tap('turn', i), z: 1 },
  );
/**
 * The anchor is the middle of the right end, so that point stays put while the x scale goes from 0
 * towards 1.
 */
const beam = (i: number, at: readonly [number, number], length: number): NodeData =>
  thing(`beam${i}`, at, { draw: 'box', fill: '#ffd166', stroke: null, radius: 6 }, [length, 20], {
    anchor: [1, 0.5],
    scale: [0, 1],
  });

/**
 * The handle comes first so that the cup body covers its inner part.
 */
const COFFEE: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: null, line: 9 }, size: [56, 56], at: [54, 0] },
    {
      look: { draw: 'path', view: [100, 70], d: 'M4 4H96C96 44 84 66 50 66C16 66 4 44 4 4Z', fill: '#fff' },
      size: [118, 92],
      at: [-8, -4],
    },
    { look: { draw: 'circle', fill: '#7d4533', line: 4 }, size: [106, 26], at: [-8, 38] },
  ],
};

/**
 * Lengths follow the path: beam3 covers the 430 from x = 230 to the lower mirror, beam1 the 290
 * between the mirrors, and beam2 leads from the upper mirror towards the coffee.
 */
export default level(
  velto_kfw_level690,
  {
    ask: '他的咖啡凉了。',
    hint: '光会拐弯，镜子说了算。',
    answer: '下面的镜子点 3 下，上面的点 1 下，再点太阳。',
    praise: '太阳能咖啡，零排放，就是费镜子。',
  },
  [
    beam(1, [-200, -320], 290),
    beam(2, [-200, -30], 390),
    beam(3, [230, -320], 430),
    mirror(0, -320),
    mirror(1, -30),
    thing('sun', [250, -320], 'sun-with-face', 170, { click: tap('clickBtn') }),
    thing('man', [160, 250], 'man-frowning', 260, { click: tap('clickMusic') }),
    thing('coffee', [245, -40], COFFEE, 150),
    hidden(thing('fume', [245, 60], 'hot-springs', 80)),
  ],
);
