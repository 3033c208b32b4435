import type { NodeData } from '../engine/scene-data.ts';
import { ConfirmNumber, counterLevel } from './forms/numbers.ts';
import { floor } from './forms/places.ts';
import { thing } from './forms/scene.ts';
import { person } from './sets/people.ts';

export class velto_kfw_level64 extends ConfirmNumber {
  answer = 18;
}

const says = (name: string, at: readonly [number, number], words: string): NodeData =>
  thing(
    name,
    at,
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'bubble', tail: 0.15 }, size: [210, 130] },
        { look: { draw: 'text', lines: [words], size: 44 }, size: [210, 100], at: [0, 14] },
      ],
    },
    [210, 130],
  );

export default counterLevel(
  velto_kfw_level64,
  {
    ask: '商人来买鼎，只说了两句话。\n他一共买了几口鼎？',
    hint: '有个成语，里面就有鼎。',
    answer: '一言九鼎！两句话就是 18 口。加到 18，按“确定”。',
    praise: '一言九鼎！幸亏他话不多。',
  },
  [
    floor(-95),
    person('merchant', [-225, 30], 'man-beard', 340, { shirt: '#a9713f' }),
    says('first', [-20, 270], '你好！'),
    says('second', [20, 130], '买鼎！'),
    thing('tripod', [230, -20], 'own/tripod', 220),
  ],
);
