/*
 * Sets up two messy children and one sheet of paper that two fingers tear apart. The torn halves
 * are in place from the start but hidden, exactly where the whole sheet lies.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { hidden, optionLevel, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level171 } from '../../../../levels/velto_kfw_level171.ts';

/**
 * Three brown spots are layered over the face, so they belong to the picture and have no nodes of
 * their own.
 */
const child = (i: number, x: number, look: string): NodeData =>
  thing(
    `boy${i}`,
    [x, 170],
    {
      draw: 'layers',
      layers: [
        { look, size: [260, 260] },
        { look: { draw: 'circle', fill: '#8a4b2a', stroke: null }, size: [36, 24], at: [-52, -62] },
        { look: { draw: 'circle', fill: '#8a4b2a', stroke: null }, size: [26, 32], at: [50, -66] },
        { look: { draw: 'circle', fill: '#8a4b2a', stroke: null }, size: [20, 16], at: [0, -92] },
      ],
    },
    260,
    { click: tap('onBtn', i) },
  );
/**
 * The sign of edge mirrors the outline, putting the ragged side towards the middle: btn1 at x 95
 * takes -1 and is torn on its left. Only the paper inside is hidden, so the btn node itself stays
 * active.
 */
const half = (i: number, x: number, edge: number): NodeData => ({
  name: `btn${i}`,
  at: [x, -200],
  size: [190, 250],
  children: [
    hidden(
      thing(
        `whitePaper${i}`,
        [0, 0],
        {
          draw: 'polygon',
          points: [
            [-edge * 92, 122],
            [edge * 88, 122],
            [edge * 70, 70],
            [edge * 92, 20],
            [edge * 74, -40],
            [edge * 90, -122],
            [-edge * 92, -122],
          ],
        },
        [190, 250],
      ),
    ),
  ],
});

/**
 * Halves 190 wide at 95 and -95 cover -190 to 190, the exact width of the big sheet.
 */
export default optionLevel(
  velto_kfw_level171,
  {
    ask: '刚吃完饭，只剩一张纸，\n怎么给两个孩子擦嘴？',
    hint: '一张不够，两张呢？',
    answer: '两根手指按住纸的两边，往外一拉，撕成两张。',
    praise: '纸是够了，脸还差一盆水。',
  },
  [
    child(1, -180, 'boy'),
    child(2, 180, 'girl'),
    thing('board', [0, -215], { draw: 'box', fill: '#c98b56', radius: 30 }, [620, 330]),
    thing('bigWhitePaper', [0, -200], { draw: 'box', radius: 4 }, [380, 250]),
    half(1, 95, -1),
    half(2, -95, 1),
  ],
  { tick: [0, 20] },
);
