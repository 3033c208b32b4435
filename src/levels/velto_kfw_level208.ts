import { SharePage, sharePage } from './sets/page.ts';

export class velto_kfw_level208 extends SharePage {
  protected readonly counted = ['9teshuguanqia19', '9teshuguanqia20', '10fenxiangchenggong12'] as const;
}

export default sharePage(
  velto_kfw_level208,
  {
    ask: '独坑坑，不如众坑坑！',
    hint: '坑不坑朋友，你说了算。',
    answer: '把题目分享给朋友，或者等一会儿，点“狠心拒绝”。',
    praise: '朋友：这份情，我记一辈子。',
  },
  ['掉进坑里的滋味，', '怎么能只有你一个人懂？', '挑一位最聪明的朋友试试。'],
  'hole',
  '点击传递坑精神',
);
