import { thing } from '../../../../levels/forms/scene.ts';
import { carLevel } from '../../../../levels/sets/car.ts';
import { velto_kfw_level89 } from '../../../../levels/velto_kfw_level89.ts';

export default carLevel(
  velto_kfw_level89,
  {
    ask: '路又堵死了！\n怎样让车停在停车牌旁边？',
    hint: '非得车过去吗？',
    answer: '车过不去，牌子能过来。把停车牌拖到车旁边。',
    praise: '山不过来，停车牌过来。',
  },
  [thing('tree', [-235, -84], 'deciduous-tree', 420, { z: -1 }), thing('cloud', [170, 250], 'cloud', 230)],
);
