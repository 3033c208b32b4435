import { bulbsLevel } from '../../../../levels/sets/bulbs.ts';
import { velto_kfw_level457 } from '../../../../levels/velto_kfw_level457.ts';

export default bulbsLevel(
  velto_kfw_level457,
  {
    ask: '点亮所有灯泡。',
    hint: '不亮的那个，还算“所有”吗？',
    answer: '总有一盏点不亮。把它拖出屏幕，剩下的就全亮了。',
    praise: '解决不了问题，就解决那盏灯。',
  },
  3,
);
