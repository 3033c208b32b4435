import type { NodeData } from '../../../../engine/scene-data.ts';
import { GREEN, group, hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level453 } from '../../../../levels/velto_kfw_level453.ts';

const RUNGS = 'M8 0V180M52 0V180M8 20H52M8 55H52M8 90H52M8 125H52M8 160H52';

const ladder = (i: number): NodeData =>
  hidden(
    thing(
      `ladder${i}`,
      [0, -30],
      { draw: 'path', view: [60, 180], d: RUNGS, fill: null, stroke: '#8a5a3c', line: 9 },
      [60, 180],
    ),
  );

export default level(
  velto_kfw_level453,
  {
    ask: '救救孩子吧。',
    hint: '拨开云雾，天上有救兵。',
    answer: '双指拨开云，拖动直升机，再按住它往下划，梯子放到孩子头上。',
    praise: '大鹅：算你跑得快，空运的。',
  },
  [
    group(
      'bg',
      [0, 0],
      [
        thing('ground', [-395, -320], { draw: 'box', fill: GREEN, radius: 8 }, [1400, 190]),
        thing('sign', [250, -165], 'warning', 110),
      ],
    ),
    thing(
      'helicopter',
      [-120, 290],
      { draw: 'layers', layers: [{ look: 'helicopter', size: [230, 230], flip: true }] },
      230,
      {
        children: [ladder(1), ladder(2)],
      },
    ),
    thing('cloud1', [-20, 285], 'cloud', 330),
    thing('cloud2', [-210, 275], 'cloud', 330),
    { name: 'cloud', at: [-115, 280], size: [500, 260] },
    thing('goose', [-310, -160], { draw: 'layers', layers: [{ look: 'goose', size: [140, 140], flip: true }] }, 140),
    thing('child', [-140, -150], 'person-running-facing-right', 160),
  ],
);
