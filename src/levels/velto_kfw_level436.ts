import { counterLevel, NumberLevel } from './forms/numbers.ts';
import { tap, thing } from './forms/scene.ts';

export class velto_kfw_level436 extends NumberLevel {
  protected readonly answer = 14;
}

export default counterLevel(
  velto_kfw_level436,
  {
    ask: '一次宴会上一对夫妻同客人一共握手24次，宴会上共有几人？',
    hint: '夫妻俩不用跟自己握手。',
    answer: '每位客人握两次，是 12 位客人，加上夫妻俩共 14 人。',
    praise: '新郎：手握肿了，你还在数人头。',
  },
  [
    thing(
      'fish',
      [0, 110],
      {
        draw: 'layers',
        layers: [
          { look: 'man-in-tuxedo', size: [250, 250], at: [-175, 40] },
          { look: 'woman-with-veil', size: [250, 250], at: [175, 40] },
          { look: 'handshake', size: [140, 140], at: [0, 10] },
          { look: { draw: 'text', lines: ['× 24'], size: 52 }, size: [200, 60], at: [0, -100] },
        ],
      },
      [600, 430],
      { click: tap('clickMusic', 1) },
    ),
  ],
);
