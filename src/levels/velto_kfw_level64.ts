import type { NodeData } from '../engine/scene-data.ts';
import { ConfirmNumber, counterLevel } from './forms/numbers.ts';
import { thing } from './forms/scene.ts';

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
    answer: '一言九鼎！两句话，就是 18 口。',
    praise: '幸亏他不爱说话，不然店都搬空了。',
  },
  [
    thing('merchant', [-210, 20], 'man-beard-light', 220),
    says('first', [-40, 250], '你好！'),
    says('second', [30, 110], '买鼎！'),
    thing('tripod', [220, -40], 'own/tripod', 220),
  ],
);
