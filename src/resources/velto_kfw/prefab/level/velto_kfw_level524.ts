/*
 * Sets two walnuts side by side with the same picture, so looks give nothing away; knocking one
 * against the other shows which is soft.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level524 } from '../../../../levels/velto_kfw_level524.ts';

export default dropLevel(
  velto_kfw_level524,
  {
    ask: '哪个核桃不硬。',
    hint: '硬不硬，碰一碰。',
    answer: '拖起一个核桃去敲另一个，软的那个就碎了。',
    praise: '核桃何苦为难核桃。',
  },
  [thing('item1', [-175, -10], 'own/walnut', 310), thing('item2', [175, -10], 'own/walnut', 310)],
);
