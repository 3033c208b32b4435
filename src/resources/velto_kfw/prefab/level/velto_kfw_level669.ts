import type { Shape } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { INK, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level669 } from '../../../../levels/velto_kfw_level669.ts';

const FACE: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: '#ffc93c' }, size: [400, 400] },
    { look: { draw: 'circle', fill: INK }, size: [36, 54], at: [-75, 50] },
    { look: { draw: 'circle', fill: INK }, size: [36, 54], at: [75, 50] },
    { look: 'droplet', size: [60, 60], at: [-95, -10] },
  ],
};

export default dropLevel(
  velto_kfw_level669,
  {
    ask: '让他开心起来！',
    hint: '东西哄不好，动动他的嘴。',
    answer: '在他嘴上往上一划，嘴角上扬，就笑了。',
    praise: '微笑是最便宜的礼物。',
  },
  [
    thing('item1', [-230, -320], 'lollipop', 140),
    thing('item2', [0, -320], 'teddy-bear', 140),
    thing('item3', [230, -320], 'balloon', 140),
    {
      name: 'item4',
      at: [0, 10],
      size: [200, 110],
      children: [
        thing(
          'mouth',
          [0, 0],
          { draw: 'path', view: [100, 40], fill: null, line: 9, d: 'M8 34Q50 -8 92 34' },
          [150, 70],
        ),
      ],
    },
  ],
  [thing('child', [0, 90], FACE, 400)],
);
