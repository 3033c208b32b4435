/*
 * Shows a pencil stuck in a sharpener that only needs pulling out, with a knife and a saw as
 * distractions.
 */
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level340 } from '../../../../levels/velto_kfw_level340.ts';

/**
 * Turned 180 degrees about an anchor near its tip, the pencil points down into the sharpener and
 * rises to about y = 273. The sharpener comes later in the list so that it hides the tip.
 */
export default level(
  velto_kfw_level340,
  {
    ask: '请帮忙削铅笔。',
    hint: '说不定早就削好了。',
    answer: '铅笔已经削好了，从卷笔刀里拔出来就行。',
    praise: '铅笔：轻点拔，我尖着呢！',
  },
  [
    thing('pencil', [0, -80], 'own/pencil-upright', [130, 368], { rotation: 180, anchor: [0.5, 0.96] }),
    thing(
      'sharpener',
      [0, -70],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#9bdcff', radius: 26 }, size: [250, 190] },
          { look: { draw: 'box', fill: '#dfe7ea', radius: 6 }, size: [150, 54], at: [0, -20] },
          { look: { draw: 'circle', fill: '#8c8c9c' }, size: [26, 26], at: [0, -20] },
        ],
      },
      [260, 200],
    ),
    thing('other1', [-220, -320], 'kitchen-knife', 170),
    thing('other2', [220, -320], 'carpentry-saw', 170),
  ],
);
