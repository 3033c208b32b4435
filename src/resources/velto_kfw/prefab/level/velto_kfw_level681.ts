/*
 * Builds a catching game: apples fall from a tree when the phone is shaken, and a basket is
 * dragged to catch three of them. Basket, ground and apples carry box colliders, and tags tell the
 * basket (1) from the ground (2).
 */
import { node } from '../../../../engine/bindings.ts';
import { BoxCollider } from '../../../../engine/colliders.ts';
import { type NodeData, use } from '../../../../engine/scene-data.ts';
import { group, hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level681 } from '../../../../levels/velto_kfw_level681.ts';

/**
 * The collider is 60 wide inside an 84-wide picture, so the edge of the drawing can overlap
 * something before the boxes touch.
 */
const apple = (name: string, x: number, y: number): NodeData =>
  thing(name, [x, y], 'red-apple', 84, { parts: [use(BoxCollider, { width: 60, height: 60 })] });

/**
 * The basket must stay first in bagArray, with the apples after it at indexes 1 to 5. Its three
 * hidden apples are children, so they travel with it; the middle one sits 14 higher because i % 2
 * is 1 for index 1.
 */
export default level(
  velto_kfw_level681,
  {
    ask: '请收集3个苹果。',
    hint: '树太高，摇一摇。',
    answer: '摇手机，苹果就掉；拖篮子接住三个，一个也别漏。',
    praise: '手机：下次能换个人摇吗？',
  },
  [
    thing('ground', [0, -520], { draw: 'waves', fill: '#cdeecb', height: 8 }, [800, 360], {
      parts: [use(BoxCollider, { tag: 2, width: 800, height: 340 })],
    }),
    thing('tree', [0, 30], 'deciduous-tree', 780),
    apple('apple1', -170, 200),
    apple('apple2', 120, 250),
    apple('apple3', -70, 120),
    apple('apple4', 210, 130),
    apple('apple5', 25, 300),
    thing('basket', [0, -290], 'basket', 190, {
      parts: [use(BoxCollider, { tag: 1, width: 150, height: 60 })],
      children: [
        group('front', [0, 0], []),
        group(
          'caught',
          [0, 46],
          [-42, 0, 42].map((x, i) => hidden(thing(`caught${i}`, [x, i % 2 ? 14 : 0], 'red-apple', 70))),
        ),
      ],
    }),
  ],
  { bind: { bagArray: ['basket', 'apple1', 'apple2', 'apple3', 'apple4', 'apple5'].map((name) => node(name)) } },
);
