import { level, thing } from './forms/scene.ts';
import { PairLevel } from './sets/pair.ts';

export class velto_kfw_level492 extends PairLevel {}

export default level(
  velto_kfw_level492,
  {
    ask: '老铁，击个掌。',
    hint: '一个巴掌拍不响。',
    answer: '两根手指同时按住两只手。',
    praise: '啪！这一掌，友谊长存。',
  },
  [thing('hand1', [-180, -20], 'raised-hand', 300), thing('hand2', [180, -20], 'raised-hand', 300, { scale: [-1, 1] })],
);
