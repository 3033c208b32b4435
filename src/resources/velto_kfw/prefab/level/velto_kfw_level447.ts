import type { Spots } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { CREAM, group, level, tap, thing, written, YELLOW } from '../../../../levels/forms/scene.ts';
import { trace } from '../../../../levels/sets/drawing.ts';
import { velto_kfw_level447 } from '../../../../levels/velto_kfw_level447.ts';

const SPOTS: Record<string, [number, number]> = {
  A: [0, 0],
  C: [120, -90],
  D: [240, -90],
  E: [0, -90],
  F: [0, -180],
  G: [120, -180],
  H: [240, -180],
};
const ROADS: Spots[] = [
  [
    [0, 0],
    [120, 0],
    [120, -90],
  ],
  [
    [0, -270],
    [0, -90],
    [240, -90],
    [240, -180],
    [120, -180],
    [120, -270],
    [0, -270],
  ],
];
const letter = (name: string, words: string, at: readonly [number, number], fill: string): NodeData =>
  thing(
    name,
    at,
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'circle', fill, line: 3 }, size: [56, 56] },
        { look: written(words, 36), size: [56, 50] },
      ],
    },
    56,
  );

const arrow = (i: number, way: string, look: string, at: readonly [number, number]): NodeData =>
  thing(`btn${i}`, at, look, 104, { click: tap('controlBtn', way) });

export default level(
  velto_kfw_level447,
  {
    ask: '怎么从A最快到I。',
    hint: '有两个字母没粘牢。',
    answer: '把 B 和 I 拖到一起换个位置，再向右走一步就到了。',
    praise: '导航：已为您重新安排城市。',
  },
  [
    group(
      'content',
      [-180, 310],
      [
        ...ROADS.map((road, i) => trace(`road${i}`, road, { stroke: '#d9c6a0', line: 16 })),
        ...Object.entries(SPOTS).map(([name, at]) => letter(`spot${name}`, name, at, CREAM)),
        letter('tile1', 'B', [120, 0], YELLOW),
        letter('tile2', 'I', [0, -270], YELLOW),
        thing(
          'snail',
          [0, 0],
          { draw: 'layers', layers: [{ look: 'snail', size: [46, 46], at: [0, 40], flip: true }] },
          [60, 130],
        ),
      ],
      { size: [300, 330], scale: 1.5 },
    ),
    group(
      'control',
      [0, -320],
      [
        arrow(1, 't', 'up-arrow', [0, 62]),
        arrow(2, 'r', 'right-arrow', [120, 0]),
        arrow(3, 'b', 'down-arrow', [0, -62]),
        arrow(4, 'l', 'left-arrow', [-120, 0]),
      ],
    ),
  ],
);
