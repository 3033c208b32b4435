import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level637 } from '../../../../levels/velto_kfw_level637.ts';

export default dropLevel(
  velto_kfw_level637,
  {
    ask: '僵尸来了，快上车！',
    hint: '松手，他们就不追了。',
    answer: '一口气把人拖到车上。慌了就松手，僵尸也会停。',
    praise: '司机：跑这么快，车费还打折吗？',
  },
  [
    thing('item1', [-230, -300], 'man-running-facing-right', 140),
    thing('item2', [-260, 260], 'man-zombie', 150),
    thing('item4', [260, -330], 'woman-zombie', 150),
    thing('item5', [-285, -20], 'person-zombie', 150),
    thing('yellowCar', [220, 240], 'taxi', 240),
  ],
);
