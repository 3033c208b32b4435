/*
 * Lays out a puzzle where a spider is led over a radioactive drum and then onto a boy who wants to
 * be a hero.
 */
import { node } from '../../../../engine/bindings.ts';
import { level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level699 } from '../../../../levels/velto_kfw_level699.ts';

/**
 * The spider is last in the scene list, so it is drawn over the web, drum and boy it passes. In
 * bagArray it is first, so the two orders must not be confused. Its picture is a child of a
 * 120-wide node and follows it.
 */
export default level(
  velto_kfw_level699,
  {
    ask: '又有人要你帮忙。',
    hint: '英雄多半是被咬出来的。',
    answer: '让蜘蛛从放射桶上爬过，再把它放到孩子身上。',
    praise: '能力越大，作业越多。',
  },
  [
    thing('web', [-230, 260], 'spider-web', 230),
    thing(
      'bucket',
      [-210, -230],
      {
        draw: 'layers',
        layers: [
          { look: 'oil-drum', size: [230, 230] },
          { look: 'radioactive', size: [76, 76] },
        ],
      },
      230,
    ),
    thing('boy', [170, -230], 'boy', 250),
    thing('bubble', [170, 0], { draw: 'bubble', tail: 0.5 }, [340, 130], {
      children: [text('wish', [0, 12], '我想当英雄！', 40)],
    }),
    thing('hat', [240, 250], 'top-hat', 140),
    { name: 'spider', at: [-230, 210], size: [120, 120], children: [thing('pic', [0, 0], 'spider', 130)] },
  ],
  { bind: { bagArray: ['spider', 'hat', 'bucket', 'boy', 'web'].map((name) => node(name)) } },
);
