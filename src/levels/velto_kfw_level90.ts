import { RED } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { keypadLevel } from './forms/numbers.ts';
import { ConfirmLevel } from './forms/options.ts';
import { hidden, text, thing } from './forms/scene.ts';

export class velto_kfw_level90 extends ConfirmLevel {
  answer = 24;
}

const digit = (name: string, at: readonly [number, number], words: string, size: number, rotation = 0): NodeData =>
  text(name, at, words, size, { rotation });

export default keypadLevel(
  velto_kfw_level90,
  {
    ask: '数字先生身上，最大的三个数字\n加起来是多少？',
    hint: '他打扮得挺正式。',
    answer: '9、8、7。领结是躺着的 8。输入 24，按“确定”。',
    praise: '数字先生：我的领结，好看吧？',
  },
  [
    thing('head', [0, 210], { draw: 'circle', fill: '#ffe0b5' }, [270, 260]),
    digit('hair1', [-34, 356], '1', 56, -16),
    digit('hair2', [0, 364], '1', 56),
    digit('hair3', [34, 356], '1', 56, 16),
    digit('eye1', [-58, 245], '6', 84),
    digit('eye2', [58, 245], '9', 84),
    digit('nose', [0, 210], '7', 66),
    digit('mouth', [0, 132], '3', 80, 90),
    text('tie', [0, 36], '8', 130, { rotation: 90, text: { text: '8', size: 130, color: RED } }),
    hidden(thing('redCircle', [0, 36], { draw: 'ring' }, [200, 130], { opacity: 0 })),
  ],
  { tick: [250, 150] },
);
