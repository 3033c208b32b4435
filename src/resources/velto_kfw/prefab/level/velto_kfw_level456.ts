import { bulbsLevel } from '../../../../levels/sets/bulbs.ts';
import { velto_kfw_level456 } from '../../../../levels/velto_kfw_level456.ts';

export default bulbsLevel(
  velto_kfw_level456,
  {
    ask: '点亮所有灯泡。',
    hint: '前两盏不肯轮流，就一起按。',
    answer: '先点亮第三盏，再用两根手指同时按住前两个按钮。',
    praise: '一山不容二虎，两指可容二灯。',
  },
  3,
);
