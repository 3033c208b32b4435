import { BoxCollider } from '../../engine/colliders.ts';
import { Puppet, type PuppetClips } from '../../engine/puppet.ts';
import { type NodeData, use } from '../../engine/scene-data.ts';
import { shark } from '../shark.ts';
import { pieces } from './figure.ts';

const piece = pieces([180, 120], [88, 60]);

const clips: PuppetClips = {
  daiji: {
    seconds: 1.4,
    times: 0,
    parts: { figure: { y: [-3, 4, -3], rotation: [-2, 2, -2] }, tail: { scaleX: [1, 0.7, 1] } },
    show: ['mad', 'grin'],
  },
  chi: {
    seconds: 0.6,
    times: 1,
    parts: { figure: { x: [0, -16, 0], rotation: [0, 10, 0] }, tail: { scaleX: [1, 0.6, 1] } },
    show: ['mad', 'bite'],
  },
  xiao: {
    seconds: 0.6,
    times: 0,
    parts: { figure: { y: [0, 10, 0], rotation: [-5, 5, -5] }, tail: { scaleX: [1, 0.7, 1] } },
    show: ['glad', 'grin'],
  },
  jingya: {
    seconds: 0.4,
    times: 0,
    parts: { figure: { rotation: [-8, 8, -8] } },
    show: ['dizzy', 'grin'],
  },
};

/**
 * At `scaleX` 1 it looks to the side told here. Its bite can reach farther than its nose,
 * and it can swim above its place.
 */
export const sharkNode = (at: readonly [number, number], looks: 'left' | 'right', reach = 0, above = 0): NodeData => ({
  name: 'shark',
  at,
  size: [150, 60],
  parts: [
    use(shark),
    use(BoxCollider, {
      width: 110 + reach,
      height: 60,
      offset: { x: (looks === 'left' ? -reach : reach) / 2, y: above },
    }),
  ],
  children: [
    {
      name: 'body',
      at: [0, above],
      scale: [looks === 'left' ? 0.9 : -0.9, 0.9],
      parts: [use(Puppet, { clips, first: 'daiji' })],
      children: [
        {
          name: 'figure',
          children: [
            piece('tail', 'own/sea-shark-tail', [148, 60]),
            piece('trunk', 'own/sea-shark-body', [88, 60]),
            piece('grin', 'own/sea-shark-grin', [88, 60]),
            piece('bite', 'own/sea-shark-bite', [88, 60], { hidden: true }),
            piece('mad', 'own/sea-shark-mad', [88, 60]),
            piece('glad', 'own/sea-shark-glad', [88, 60], { hidden: true }),
            piece('dizzy', 'own/sea-shark-dizzy', [88, 60], { hidden: true }),
          ],
        },
      ],
    },
  ],
});
