/*
 * Draws two dice, one showing four dots and one showing five, where the extra dot must be rubbed
 * out.
 */
import type { Layer } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { group, INK, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level302 } from '../../../../levels/velto_kfw_level302.ts';

/**
 * Builds the dots as layers of one picture, so they cannot be changed apart from the die; rest
 * carries node extras such as a click or children.
 */
const die = (name: string, x: number, dots: [number, number][], rest: Partial<NodeData> = {}): NodeData =>
  thing(
    name,
    [x, 20],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', radius: 40 }, size: [280, 280] },
        ...dots.map((at): Layer => ({ look: { draw: 'circle', fill: INK, stroke: null }, size: [50, 50], at })),
      ],
    },
    280,
    rest,
  );
/**
 * Offsets from the die's centre, shared so that both dice match once the fifth dot is gone.
 */
const FOUR: [number, number][] = [
  [-70, 70],
  [70, 70],
  [-70, -70],
  [70, -70],
];

/**
 * The fifth dot is a child node instead of a layer, which lets it be erased on its own.
 */
export default level(
  velto_kfw_level302,
  {
    ask: '如何让两个骰子的点数一样？',
    hint: '多出来的，擦掉。',
    answer: '右边的骰子多了中间一点，用手指来回擦掉它。',
    praise: '赌场门口贴了你的照片：禁止入内。',
  },
  [
    die('item1', -170, FOUR, { click: tap('onBtn', 1) }),
    die('dice2', 170, FOUR, {
      children: [
        group('mask', [0, 0], [], { size: [60, 60] }),
        thing('point', [0, 0], { draw: 'circle', fill: INK, stroke: null }, 56),
      ],
    }),
  ],
);
