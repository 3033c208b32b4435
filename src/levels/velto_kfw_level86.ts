import { thing } from './forms/scene.ts';
import { ConfirmTyped, typedLevel } from './forms/typed.ts';

export class velto_kfw_level86 extends ConfirmTyped {
  answers = ['傻瓜'];
}

export default typedLevel(
  velto_kfw_level86,
  {
    ask: '什么瓜不能吃？（两个字）',
    hint: '它长在人堆里。',
    answer: '傻瓜。你要是真想吃，那你就是了。',
    praise: '能答出来，说明你不是。',
  },
  [
    thing('watermelon', [-230, 130], 'watermelon', 230),
    thing('melon', [0, 130], 'melon', 230),
    thing('cucumber', [230, 130], 'cucumber', 230),
  ],
);
