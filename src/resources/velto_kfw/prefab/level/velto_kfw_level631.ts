import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level631 } from '../../../../levels/velto_kfw_level631.ts';

const cub = (name: string, x: number, y: number): NodeData =>
  group(name, [x, y], [thing('pic', [0, 0], 'own/lion-cub', 130)]);

export default dropLevel(
  velto_kfw_level631,
  {
    ask: '母狮要睡觉，帮它赶走小狮子！',
    hint: '什么东西一碰就响？',
    answer: '把气球拖到仙人掌上，“砰”的一声，小狮子就吓跑了。',
    praise: '带娃第一步：找个气球。',
  },
  [
    thing('item1', [-230, -300], 'balloon', 150),
    thing('item2', [210, 250], 'cactus', 190),
    thing('item3', [-130, 110], 'own/lioness-asleep', 330),
  ],
  [cub('lion1', 70, -60), cub('lion2', 205, -110)],
);
