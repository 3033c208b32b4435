import { bulbsLevel } from '../../../../levels/sets/bulbs.ts';
import { velto_kfw_level433 } from '../../../../levels/velto_kfw_level433.ts';

export default bulbsLevel(
  velto_kfw_level433,
  {
    ask: '点亮所有灯泡。',
    hint: '按得多，不如按得巧。',
    answer: '第二个和第四个按钮各按一下，四盏灯全亮。',
    praise: '电费单已经在路上了。',
  },
  4,
);
