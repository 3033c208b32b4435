import { AutoLevel } from './forms/auto.ts';
import { tap, thing } from './forms/scene.ts';
import { typedLevel } from './forms/typed.ts';

export class velto_kfw_level367 extends AutoLevel {
  answer = '头重脚轻';
}

export default typedLevel(
  velto_kfw_level367,
  {
    ask: '猜一个成语！',
    hint: '称一称，哪头沉？',
    answer: '头有一百斤，脚只有一克。写“头重脚轻”，按“确定”。',
    praise: '出门记得系根绳子，今天有风。',
  },
  [
    thing(
      'fish3',
      [0, 120],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#fff3d6' }, size: [600, 480] },
          {
            look: {
              draw: 'line',
              line: 9,
              points: [
                [0, 84],
                [0, -30],
                [-26, -80],
                [0, -30],
                [26, -80],
              ],
            },
            size: [90, 180],
            at: [-90, -110],
          },
          {
            look: {
              draw: 'line',
              line: 9,
              points: [
                [-44, 14],
                [0, 0],
                [44, 14],
              ],
            },
            size: [110, 40],
            at: [-90, -80],
          },
          { look: 'boy', size: [250, 250], at: [-90, 80] },
          { look: { draw: 'text', lines: ['100 斤'], size: 58 }, size: [220, 80], at: [150, 90] },
          { look: { draw: 'text', lines: ['1 克'], size: 58 }, size: [160, 80], at: [150, -180] },
          { look: 'feather', size: [90, 90], at: [40, -180] },
        ],
      },
      [600, 480],
      { click: tap('onBtn', 1) },
    ),
  ],
);
