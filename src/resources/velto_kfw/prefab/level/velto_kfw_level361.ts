/*
 * Draws a pirate with an empty sleeve and a hook posing as a question mark, which the answer drags
 * to his arm.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import { INK, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level361 } from '../../../../levels/velto_kfw_level361.ts';

/**
 * The stroke colour is repeated as the fill of hook1's dot, so hook and dot read as one question
 * mark; change both together.
 */
const HOOK: Shape = {
  draw: 'path',
  view: [100, 130],
  fill: null,
  line: 13,
  stroke: '#6c6786',
  d: 'M50 8L50 50Q90 58 82 92Q70 124 40 116Q18 108 22 84',
};

/**
 * Later layers lie over earlier ones, so the face comes first and the skull follows the hat it
 * sits on.
 */
const PIRATE: Shape = {
  draw: 'layers',
  layers: [
    { look: 'man-beard', size: [400, 400], at: [0, -20] },
    {
      look: {
        draw: 'line',
        points: [
          [-110, 34],
          [110, -6],
        ],
        line: 8,
      },
      size: [260, 90],
      at: [0, 40],
    },
    { look: { draw: 'circle', fill: INK }, size: [74, 66], at: [46, 6] },
    {
      look: { draw: 'path', view: [200, 90], fill: '#433b6b', d: 'M10 84Q20 20 100 8Q180 20 190 84Q100 56 10 84Z' },
      size: [300, 140],
      at: [0, 140],
    },
    { look: 'skull-and-crossbones', size: [66, 66], at: [0, 146] },
  ],
};

/**
 * Both hooks share HOOK and its 100 by 130 size. hook2 waits hidden at the sleeve: its lower edge
 * is -40 - 65 = -105, and the sleeve's top is -165 + 65 = -100, so they overlap by 5. hook1 is
 * turned 180 degrees, and its child dot turns too, so local y 82 ends up under the hook.
 */
export default level(
  velto_kfw_level361,
  {
    ask: '你看到海盗的钩子手了吗？\n请帮他装好。',
    hint: '问号长得像什么？',
    answer: '题目旁边那个大问号就是钩子，拖到他手上。',
    praise: '船长说：赏你一整箱金币，下次一定。',
  },
  [
    thing('pirate', [0, 60], PIRATE, 420),
    thing('sleeve', [205, -165], { draw: 'box', fill: '#433b6b' }, [110, 130]),
    { ...thing('hook2', [205, -40], HOOK, [100, 130]), hidden: true },
    thing('hook1', [-230, -290], HOOK, [100, 130], {
      rotation: 180,
      children: [thing('dot', [0, 82], { draw: 'circle', fill: '#6c6786', stroke: null }, 20)],
    }),
  ],
);
