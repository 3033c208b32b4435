/*
 * Tempts the player with a net although the butterfly must be tapped directly. The net has no
 * click, while the butterfly sends 2.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level322 } from '../../../../levels/velto_kfw_level322.ts';

/**
 * The hoop and the two mesh lines share the offset [-35, 40] and must move together. The handle's
 * upper end at [10, -5] is about 64 from that centre, just inside the hoop's radius of 65, so the
 * two join up.
 */
const NET: Shape = {
  draw: 'layers',
  layers: [
    {
      look: {
        draw: 'line',
        points: [
          [90, -95],
          [10, -5],
        ],
        line: 12,
        stroke: '#a9745b',
      },
      size: [230, 230],
    },
    { look: { draw: 'circle', fill: 'rgba(155, 220, 255, 0.5)' }, size: [130, 130], at: [-35, 40] },
    {
      look: {
        draw: 'line',
        points: [
          [-40, 30],
          [40, -30],
        ],
        line: 2,
      },
      size: [120, 120],
      at: [-35, 40],
    },
    {
      look: {
        draw: 'line',
        points: [
          [-40, -30],
          [40, 30],
        ],
        line: 2,
      },
      size: [120, 120],
      at: [-35, 40],
    },
  ],
};

export default level(
  velto_kfw_level322,
  {
    ask: '抓住蝴蝶？',
    hint: '空手也能抓。',
    answer: '别管网子，趁蝴蝶飞过来，直接点它。',
    praise: '手比网快，蝴蝶都服了。',
  },
  [
    thing('flower1', [-230, -300], 'sunflower', 170),
    thing('flower2', [220, -310], 'tulip', 150),
    thing('item1', [-60, -180], NET, 230),
    thing('item2', [121, 118], 'butterfly', 190, { click: tap('onBtn', 2) }),
  ],
);
