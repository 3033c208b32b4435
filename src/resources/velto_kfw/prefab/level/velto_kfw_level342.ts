/*
 * Asks which painting is genuine and lets the player settle it by dragging a word from the
 * question onto one of them.
 */
import { RED } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { level, tap, text, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level342 } from '../../../../levels/velto_kfw_level342.ts';

/**
 * The pictures are identical and all send 2, so the value does not tell which one was tapped.
 */
const painting = (i: number, x: number): NodeData =>
  thing(
    `painting${i}`,
    [x, 0],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', fill: '#d9a441', radius: 6 }, size: [220, 320] },
        { look: { draw: 'box', fill: ['#8fb8a8', '#5f7f6f'], radius: 2 }, size: [172, 272] },
        { look: 'woman-curly-hair', size: [150, 150], at: [0, 10] },
        { look: { draw: 'box', fill: '#4b3a4f', radius: 40, stroke: null }, size: [166, 80], at: [0, -94] },
      ],
    },
    [224, 324],
    { click: tap('onBtn', 2) },
  );

/**
 * The question is split into pieces so that the red word is its own node and can be dragged away.
 * The captions sit at y = -205, below the frames, which end at -160.
 */
export default level(
  velto_kfw_level342,
  {
    ask: ['请问哪幅画才是', word('genuine', '真品', { text: { text: '真品', size: 44, color: RED } }), '。'],
    hint: '真不真，贴个标签就知道。',
    answer: '把题目里的“真品”两个字拖到一幅画上，再点画。',
    praise: '专家鉴定完毕：字是真的。',
  },
  [
    painting(1, -240),
    painting(2, 0),
    painting(3, 240),
    ...[-240, 0, 240].map((x, i) => text(`says${i}`, [x, -205], '祖传', 40)),
  ],
  { askY: 420 },
);
