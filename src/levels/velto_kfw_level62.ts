import { ClassicCounter, counterLevel } from './forms/numbers.ts';
import { text, thing } from './forms/scene.ts';

export class velto_kfw_level62 extends ClassicCounter {
  answer = 15;
}

export default counterLevel(
  velto_kfw_level62,
  {
    ask: '你 5 岁时，哥哥的年龄是你的两倍。\n你现在 10 岁，哥哥几岁？',
    hint: '哥哥不会突然长快。',
    answer: '哥哥永远只比你大 5 岁，现在 15 岁。',
    praise: '哥哥松了口气，差点老了五岁。',
  },
  [
    thing('you', [-170, 60], 'boy-light', 190),
    text('yours', [-170, 210], '10 岁', 50),
    thing('brother', [160, 80], 'man-light', 250),
    text('his', [160, 250], '？岁', 50),
  ],
);
