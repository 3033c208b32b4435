import { INK } from '../../engine/look/shapes.ts';
import type { Look } from '../../engine/look/textures.ts';
import { Puppet, type PuppetClips } from '../../engine/puppet.ts';
import { type NodeData, type Prefab, prefab, use } from '../../engine/scene-data.ts';

type Size = readonly [number, number];

const CHARRED = '#453a3a';
const SOOT = 'rgba(50, 38, 38, 0.32)';

const still = (name: string, look: Look, size: Size): NodeData => ({
  name,
  size,
  anchor: [0.5, 0],
  look,
  hidden: true,
});

/**
 * A figure that stands on its node, calm, frightened or burnt; each of its pictures is drawn whole.
 * One in disguise drops it only when hit: its scared picture shows who it is.
 */
export function figure(name: string, size: Size, isDisguised = false): Prefab {
  const fear = isDisguised ? 'calm' : 'scared';
  const shows = (seconds: number, times: number, face: string, motion: PuppetClips[string]['parts'][string]) => ({
    seconds,
    times,
    show: [face],
    parts: { body: motion },
  });
  const clips: PuppetClips = {
    stand: shows(1.6, 0, 'calm', { scaleY: [1, 1.035, 1], scaleX: [1, 0.985, 1] }),
    jump: shows(0.7, 0, 'calm', { y: [0, 26, 0], scaleY: [0.94, 1.04, 0.94] }),
    jingkong: shows(0.9, 1, fear, { x: [0, -5, 5, -5, 5, -5, 5, 0] }),
    jingkong1: shows(0.25, 1, fear, { x: [0, -4, 4, 0] }),
    jingkong2: shows(0.25, 1, fear, { y: [0, 9, 0], rotation: [-3, 3, -3] }),
    jingkong3: shows(0.3, 1, 'scared', {}),
    flat: shows(0.4, 1, 'flat', { scaleY: [1.8, 0.7, 1.2, 1], scaleX: [0.8, 1.1, 0.95, 1] }),
    die: shows(1, 1, 'burnt', { scaleY: [1, 1.08, 0.94, 0.97, 0.97], x: [0, -4, 4, -2, 0] }),
  };
  const smoke: NodeData = {
    name: 'smoke',
    at: [6, size[1] * 0.9],
    size: [56, 56],
    rotation: -90,
    look: 'dashing-away',
  };
  const scared = `own/cave-${name}-scared`;
  const covered = (fill: string): Look => ({ draw: 'picture', name: scared, fill });
  const sooty: Look = { draw: 'layers', layers: [scared, covered(SOOT)].map((look) => ({ look, size })) };
  // A black shape wouldn't tell who was in the disguise.
  const burnt = isDisguised
    ? still('burnt', sooty, size)
    : { ...still('burnt', covered(CHARRED), size), children: [eyes(size), smoke] };
  return prefab({
    name: 'figure',
    parts: [use(Puppet, { clips, first: 'stand' })],
    children: [
      {
        name: 'body',
        children: [
          still('calm', `own/cave-${name}`, size),
          still('scared', scared, size),
          burnt,
          { ...still('flat', { draw: 'picture', name: scared, stretch: true }, [164, 54]), children: [dizzy] },
        ],
      },
    ],
  });
}

/** What a flat face is left with. */
const dizzy: NodeData = {
  name: 'dizzy',
  at: [0, 27],
  size: [80, 50],
  look: {
    draw: 'layers',
    layers: [
      { look: { draw: 'box', fill: '#ff6b7d', radius: 8, line: 3 }, at: [6, -14], size: [18, 18] },
      { look: { draw: 'circle', fill: '#fff', line: 3 }, at: [-21, 7], size: [36, 36] },
      { look: { draw: 'circle', fill: '#fff', line: 3 }, at: [20, 6], size: [31, 31] },
      { look: { draw: 'circle', fill: INK, stroke: null }, at: [-14, 2], size: [11, 11] },
      { look: { draw: 'circle', fill: INK, stroke: null }, at: [16, 12], size: [10, 10] },
    ],
  },
};

const eyes = ([, height]: Size): NodeData => ({
  name: 'eyes',
  at: [0, height * 0.63],
  size: [44, 18],
  look: {
    draw: 'layers',
    layers: [-12, 12].map((x) => ({
      look: { draw: 'circle', fill: '#fff', line: 3 } as const,
      at: [x, 0] as const,
      size: [18, 18] as const,
    })),
  },
});
