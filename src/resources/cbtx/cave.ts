import { Flicker } from '../../cbtx/game/Flicker.ts';
import type { Spots } from '../../engine/look/shapes.ts';
import { type NodeData, use } from '../../engine/scene-data.ts';
import { hold } from '../kit.ts';

const ICE = ['#e3f6ff', '#9fd3f2'];
const DARK = ['#4a4570', '#322d52'];

const spike = (x: number, width: number, height: number, fill = ICE): NodeData => ({
  name: 'icicle',
  at: [x, -height / 2 + 6],
  size: [width, height],
  look: {
    draw: 'polygon',
    fill,
    points: [
      [-width / 2 + 4, height / 2 - 4],
      [width / 2 - 4, height / 2 - 4],
      [width * 0.04, -height / 2 + 6],
    ],
  },
});

const crystal = (x: number, size: number, rotation: number): NodeData => {
  const points: Spots = [
    [-size * 0.2, -size * 0.48],
    [-size * 0.24, size * 0.16],
    [0, size * 0.46],
    [size * 0.24, size * 0.12],
    [size * 0.2, -size * 0.48],
  ];
  return {
    name: 'crystal',
    at: [x, size * 0.3],
    size: [size, size],
    rotation,
    look: { draw: 'polygon', fill: ICE, points },
  };
};

const snow = (x: number, y: number, size: number): NodeData => ({
  name: 'snow',
  at: [x, y],
  size: [size, size],
  look: { draw: 'circle', fill: '#dff3ff', stroke: null },
  opacity: 110,
  parts: [use(Flicker)],
});

/** An ice cave behind everything. */
export const cave = (): NodeData[] => [
  {
    name: 'bg',
    size: [1080, 1920],
    look: { draw: 'box', fill: ['#3f4a86', '#2b2f5c', '#1d1b3a'], stroke: null, radius: 0 },
  },
  ...[
    [-310, 330, 12],
    [290, 420, 16],
    [330, -120, 10],
    [-335, -60, 14],
    [-250, 560, 10],
    [120, 590, 12],
  ].map(([x, y, size]) => snow(x, y, size)),
  {
    name: 'ceiling',
    size: [750, 0],
    parts: [hold({ top: 0 })],
    children: [
      spike(-250, 120, 190, DARK),
      spike(60, 110, 96, DARK),
      spike(330, 130, 170, DARK),
      spike(-345, 74, 150),
      spike(-130, 58, 120),
      spike(-40, 44, 78),
      spike(215, 62, 140),
      spike(372, 60, 104),
    ],
  },
  {
    name: 'floor',
    size: [750, 0],
    parts: [hold({ bottom: 0 })],
    children: [crystal(-350, 170, -14), crystal(-280, 110, 12), crystal(352, 190, 12), crystal(285, 100, -16)],
  },
];
