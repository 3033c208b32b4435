import { type NodeData, press } from '../engine/scene-data.ts';
import { Entry } from './forms/entry.ts';
import { numberBox } from './forms/numbers.ts';
import { ConfirmLevel } from './forms/options.ts';
import { counter } from './forms/places.ts';
import { AMAZED, CALM } from './forms/props.ts';
import { key, level, okKey, since, tap, thing, written } from './forms/scene.ts';
import { peeper, wallpaper } from './forms/scenery.ts';
import { saying } from './forms/speech.ts';

export class velto_kfw_level31 extends ConfirmLevel {
  answer = 9;

  onBtn(): void {
    this.entry?.onAddBtn();
  }
}

/** A nine of hearts that counts taps. `cloth` is the table's colour. */
export const nine = (cloth: string, face = CALM): NodeData[] => [
  wallpaper('#fbeacb'),
  counter(350, cloth),
  thing(
    'card',
    [0, 130],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box' }, size: [270, 370] },
        { look: written('9', 170), size: [270, 180], at: [0, 50] },
        { look: 'heart-suit', size: [90, 90], at: [0, -110] },
        { look: face, size: [48, 32], at: [0, -106] },
      ],
    },
    [270, 370],
    { click: tap('onBtn') },
  ),
  numberBox([0, -140], [190, 100]),
  key('clearBtn', [-130, -270], '清零', press(Entry, 'onClearBtn'), [220, 96]),
  okKey([130, -270], [220, 96]),
];

export default level(
  velto_kfw_level31,
  {
    ask: '牌上是几，就点它几下，再按确定。',
    hint: '一下一下，慢慢来。',
    answer: '点九下，数字变成 9 时按“确定”。',
    praise: '九九归一，手指辛苦了。',
  },
  [
    ...nine('#cfe8d8'),
    peeper([-255, 350], 'child', 96, { shown: 0.9 }),
    since(
      thing('beat', [0, 20], 'heart-suit', 90),
      thing('dizzy', [0, 24], AMAZED, [57, 38]),
      saying([240, 330], '别点了！', 0.03),
    ),
  ],
  { tick: [185, -140, 130] },
);
