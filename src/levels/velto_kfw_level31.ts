import type { NodeData } from '../engine/scene-data.ts';
import { numberBox } from './forms/numbers.ts';
import { GREEN, key, level, tap, thing, written } from './forms/scene.ts';
import { TapCount } from './sets/taps.ts';

export class velto_kfw_level31 extends TapCount {}

/** A nine of hearts that counts its taps. */
export const nine: NodeData[] = [
  thing(
    'card',
    [0, 130],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box' }, size: [270, 370] },
        { look: written('9', 170), size: [270, 180], at: [0, 50] },
        { look: 'heart-suit', size: [90, 90], at: [0, -110] },
      ],
    },
    [270, 370],
    { click: tap('onBtn') },
  ),
  numberBox('count', [0, -140], [190, 100]),
  key('clearBtn', [-130, -270], '清零', tap('onClearBtn'), [220, 96]),
  key('okBtn', [130, -270], '确定', tap('onOkBtn'), [220, 96], GREEN),
];

export default level(
  velto_kfw_level31,
  {
    ask: '牌上是几，就点它几下，再按确定。',
    hint: '一下一下，慢慢来。',
    answer: '点九下，数字变成 9 时按“确定”。',
    praise: '九九归一，手指辛苦了。',
  },
  nine,
);
