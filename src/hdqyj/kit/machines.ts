import { CharacterAnimator } from '../../engine/character-animator.ts';
import { BoxCollider } from '../../engine/colliders.ts';
import { type NodeData, use } from '../../engine/scene-data.ts';
import { fist } from '../fist.ts';
import { poke } from '../poke.ts';
import { RingCollider } from '../RingCollider.ts';
import type { Spot } from './rock.ts';

/** Bubble with a key. The mermaid stops for `pause` seconds to take the key. */
export const keyBubble = (at: Spot, pause = 0): NodeData => ({
  name: 'lahuan',
  at,
  size: [76, 76],
  look: { draw: 'circle', fill: 'rgba(255, 255, 255, 0.55)', stroke: '#5aa9cf', line: 4 },
  parts: [use(poke), use(RingCollider, { pause }), use(BoxCollider, { width: 44, height: 44 })],
  children: [{ name: 'picture', size: [54, 54], look: 'own/sea-key' }],
});

/** One end of a portal. Connected ends have the same colour. */
export const portal = (name: string, at: Spot, color: string, isEntrance = true): NodeData => ({
  name,
  at,
  size: [88, 110],
  parts: [use(poke)],
  children: [
    { name: 'rim', size: [88, 110], look: { draw: 'circle', fill: color, line: 6 } },
    { name: 'deep', size: [62, 84], look: { draw: 'circle', fill: isEntrance ? '#2f3b63' : '#ffffff', line: 4 } },
    isEntrance ? whirl(color) : { ...arrow(color), at: [16, 0] },
  ],
});

const arrow = (fill: string): NodeData => ({
  name: 'arrow',
  size: [70, 56],
  look: { draw: 'path', d: 'M4 19H36V5L66 28L36 51V37H4Z', view: [70, 56], fill, line: 5 },
});

export const whirl = (color: string): NodeData => ({
  name: 'whirl',
  scale: [1, 1.3],
  parts: [
    use(CharacterAnimator, {
      initialClip: 'turn',
      clips: { turn: { seconds: 2, times: 0, parts: { arms: { rotation: [0, 360] } } } },
    }),
  ],
  children: [
    {
      name: 'arms',
      size: [52, 52],
      look: {
        draw: 'path',
        d: 'M26 26C30 18 42 22 40 32C38 44 20 46 13 35C5 20 20 5 35 9M26 26C22 34 10 30 12 20',
        view: [52, 52],
        fill: null,
        stroke: color,
        line: 5,
      },
    },
  ],
});

/** Boxing glove that punches `reach` px downwards, unless `rotation` turns the glove. */
export const fistNode = (at: Spot, reach: number, rotation = 0): NodeData => {
  const length = reach + 40;
  return {
    name: 'quantao',
    at,
    rotation,
    parts: [use(fist, { reach })],
    children: [
      {
        name: 'spring',
        at: [0, -16],
        size: [44, length],
        anchor: [0.5, 1],
        scale: [1, 34 / length],
        look: {
          draw: 'line',
          points: Array.from({ length: 13 }, (_, i) => [i % 2 ? 16 : -16, length / 2 - (i * length) / 12]),
          stroke: '#5f6b85',
          line: 7,
          pen: false,
        },
      },
      { name: 'glove', at: [0, -74], size: [76, 84], look: 'own/sea-glove' },
      { name: 'button', at: [0, 34], size: [50, 34], look: { draw: 'box', fill: '#e63946', radius: 10 } },
      { name: 'casing', size: [104, 44], look: { draw: 'box', fill: ['#aab6cc', '#76839f'], radius: 10 } },
    ],
  };
};
