import { dropLevel } from '../../../../levels/forms/drop.ts';
import { hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level741 } from '../../../../levels/velto_kfw_level741.ts';

export default dropLevel(
  velto_kfw_level741,
  {
    ask: '女朋友生气了，逗她笑一笑。',
    hint: '先脱鞋。',
    answer: '把鞋拖开，再用羽毛挠她的脚心。',
    praise: '笑是笑了，气还没消。',
  },
  [
    thing('item1', [-250, -310], 'feather', 140),
    thing('item2', [-80, -320], 'rose', 140),
    'item3',
    {
      name: 'item4',
      at: [0, 190],
      size: [280, 280],
      look: 'pouting-face',
      children: [hidden(thing('laugh', [0, 0], 'face-with-tears-of-joy', 280))],
    },
    'item5',
  ],
  [thing('item5', [190, -110], 'foot', 190), thing('item3', [190, -110], 'running-shoe', 240)],
  { askY: 468 },
);
