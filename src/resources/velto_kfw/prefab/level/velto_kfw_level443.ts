import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level443 } from '../../../../levels/velto_kfw_level443.ts';

export default dropLevel(
  velto_kfw_level443,
  {
    ask: '猫咪想吃鱼。',
    hint: '河豚有毒，看看墙上那条。',
    answer: '河豚有毒不能吃。把墙上画里的鱼拖下来给猫。',
    praise: '画家：我的画怎么少了一块？',
  },
  [
    thing('item1', [-230, -20], 'blowfish', 190, { z: 1 }),
    thing('item2', [-250, 250], 'yarn', 150),
    thing('item3', [-40, 265], 'cheese-wedge', 150),
    thing('item4', [225, 255], 'fish', 150, { z: 1 }),
    thing('item5', [-240, -300], 'wastebasket', 180),
    thing('cat', [110, -190], 'cat', 330),
  ],
  [thing('frame', [225, 255], { draw: 'box', fill: '#fff', stroke: '#a8743f', line: 16, radius: 8 }, [230, 200])],
);
