import { ConfirmLevel } from './forms/options.ts';
import { meadow } from './forms/places.ts';
import { thing } from './forms/scene.ts';
import { typedLevel } from './forms/typed.ts';

export class velto_kfw_level148 extends ConfirmLevel {
  answer = '杨桃';
}

export default typedLevel(
  velto_kfw_level148,
  {
    ask: '狼来了！\n猜一种水果。（两个字）',
    hint: '狼来了，羊会怎么样？',
    answer: '狼来了，羊逃了：“羊逃”就是杨桃。写“杨桃”，按“确定”。',
    praise: '羊跑了，水果留下了。',
  },
  [
    thing('wolf', [215, 84], 'wolf', 270),
    meadow(30),
    thing('sheep', [-140, 60], 'ewe', 230),
    thing('dust', [20, 20], 'dashing-away', 120),
  ],
);
