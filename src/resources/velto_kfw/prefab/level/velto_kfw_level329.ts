/*
 * Draws a cheque that two fingers tear apart, with both torn halves kept hidden in the same
 * position. The whole cheque and the halves reuse the same writing layers, so the print does not
 * shift when one replaces the other.
 */
import type { Layer } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { group, hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level329 } from '../../../../levels/velto_kfw_level329.ts';

const GREEN_PAPER = '#d6f5e3';
/**
 * Seven points of a ragged line down the middle, from [8, 150] to [8, -150].
 */
const TEAR = [8, -14, 14, -10, 12, -12, 8].map((x, i): [number, number] => [x, 150 - i * 50]);
/**
 * Both halves follow the same tear, so their edges meet exactly; side picks the outer edge and the
 * writing. LEFT and RIGHT are declared further down, so call this only after them.
 */
const half = (side: 1 | -1): NodeData =>
  thing(
    side > 0 ? 'half1' : 'half2',
    [0, 0],
    {
      draw: 'layers',
      layers: [
        {
          look: { draw: 'polygon', fill: GREEN_PAPER, points: [...TEAR, [side * 310, -150], [side * 310, 150]] },
          size: [640, 310],
        },
        ...(side > 0 ? RIGHT : LEFT),
      ],
    },
    [640, 310],
  );
const written = (words: string, size: number, x: number, y: number): Layer => ({
  look: { draw: 'text', lines: [words], size },
  size: [300, size * 1.3],
  at: [x, y],
});
/**
 * Positions are measured from the cheque's centre, not from the half's.
 */
const LEFT = [
  written('现金支票', 50, -170, 90),
  written('付给：你', 40, -180, 0),
  written('签名：做梦', 34, -180, -90),
];
const RIGHT: Layer[] = [written('￥100000000', 42, 150, 30), { look: 'bank', size: [90, 90], at: [230, -80] }];

export default level(
  velto_kfw_level329,
  {
    ask: '撕开支票。',
    hint: '撕纸要用两只手。',
    answer: '两根手指左右并排按住支票，往两边一扯。',
    praise: '一个亿说撕就撕，格局！',
  },
  [
    thing(
      'cheque',
      [0, 30],
      {
        draw: 'layers',
        layers: [{ look: { draw: 'box', fill: GREEN_PAPER, radius: 6 }, size: [626, 306] }, ...LEFT, ...RIGHT],
      },
      [640, 310],
    ),
    hidden(group('halves', [0, 30], [half(1), half(-1)])),
  ],
);
