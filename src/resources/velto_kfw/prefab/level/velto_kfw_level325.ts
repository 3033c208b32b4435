/*
 * Stages a photo puzzle in which a viewfinder is dragged over the mountain, the one subject that
 * stands still. The shutter calls stopAnim, while a tap on the car sends 1 to onBtn.
 */
import { key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level325 } from '../../../../levels/velto_kfw_level325.ts';

/**
 * The frame follows its subjects so that it paints over them, and its translucent fill keeps them
 * visible. The button's caption is a separate node at the same position, so moving the shutter
 * means moving btnLabel too.
 */
export default level(
  velto_kfw_level325,
  {
    ask: '抓拍',
    hint: '模特里谁站得最稳？',
    answer: '把取景框拖到大山上再拍，只有它一动不动。',
    praise: '大山：等了五亿年，终于有人拍我了。',
  },
  [
    thing('mountain', [170, 90], 'snow-capped-mountain', 290),
    thing('star', [-60, 310], 'rocket', 130, { rotation: -135 }),
    thing(
      'car',
      [-190, 100],
      {
        draw: 'layers',
        layers: [
          { look: 'racing-car', size: [220, 220], at: [-40, 0] },
          { look: 'dashing-away', size: [80, 80], at: [112, -46] },
        ],
      },
      [310, 220],
      { click: tap('onBtn', 1) },
    ),
    thing('duck', [60, -90], 'duck', 140),
    thing(
      'frame',
      [-170, -180],
      {
        draw: 'layers',
        layers: [
          {
            look: { draw: 'box', fill: 'rgba(255, 255, 255, 0.35)', radius: 4, dash: [46, 26], line: 8 },
            size: [270, 230],
          },
          { look: { draw: 'circle', fill: '#e63946', stroke: null }, size: [22, 22], at: [100, 82] },
        ],
      },
      [280, 240],
    ),
    key('shutter', [130, -350], '', tap('stopAnim'), [260, 104], YELLOW),
    text('btnLabel', [130, -350], '拍照', 46),
  ],
);
