import type { NodeData } from '../engine/scene-data.ts';
import { counterLevel } from './forms/numbers.ts';
import { counter } from './forms/places.ts';
import { text, thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level282 extends TouchLevel {
  answer = 7;
}

const candle = (name: string, x: number, length: number, width: number, fill: string, words: string): NodeData[] => [
  thing(name, [x, -95 + length / 2], { draw: 'box', fill, radius: 8 }, [width, length], {
    children: [thing('flame', [0, length / 2 + 36], 'fire', 70)],
  }),
  text(`${name}Words`, [x + (x < 0 ? -125 : 140), 60], words, 38),
];

export default counterLevel(
  velto_kfw_level282,
  {
    ask: '两支蜡烛同时点着，\n几小时后，剩得一样高？',
    hint: '瘦的烧得快，胖的烧得慢。',
    answer: '瘦的每小时短 3 厘米，胖的短 1 厘米。7 小时后都剩 9 厘米。加到 7，按“确定”。',
    praise: '停电七小时？物业电话给我！',
  },
  [
    counter(-95),
    ...candle('tall', -90, 390, 50, '#f8a5c2', '30 厘米\n10 小时\n烧完'),
    ...candle('short', 100, 208, 110, '#9bdcff', '16 厘米\n16 小时\n烧完'),
  ],
);
