import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level547 } from '../../../../levels/velto_kfw_level547.ts';

export default dropLevel(
  velto_kfw_level547,
  {
    ask: '叫醒小猫！叫醒小猫！',
    hint: '屏幕右边，是谁的鼻子？',
    answer: '把右边露头的老鼠整只拖进来，小猫立刻就醒。',
    praise: '老鼠：我就是路过，真的。',
  },
  [
    thing('item1', [-180, -330], 'alarm-clock', 150),
    thing('item2', [40, -330], 'loudspeaker', 150),
    thing('item3', [415, -60], 'mouse', 200),
    thing(
      'item4',
      [-70, 110],
      {
        draw: 'layers',
        layers: [
          { look: 'own/cat-asleep', size: [300, 300] },
          { look: 'zzz', size: [110, 110], at: [130, 130] },
        ],
      },
      300,
    ),
  ],
);
