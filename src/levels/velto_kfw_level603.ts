import { DropLevel, dropLevel } from './forms/drop.ts';
import { thing, word } from './forms/scene.ts';

export class velto_kfw_level603 extends DropLevel {
  protected readonly rule = {
    drag: ['pear', 'bigPear', 'middlePear', 'smallPear'],
    onto: ['boy'],
    answer: { pear: 'boy' },
  };
}

export default dropLevel(
  velto_kfw_level603,
  {
    ask: ['把最小的', word('pear', '梨'), '给孔融！'],
    hint: '画出来的梨，都不算小。',
    answer: '最小的“梨”在题目里，把这个字拖给孔融。',
    praise: '孔融：这个梨，我让给字典。',
  },
  [
    'pear',
    thing('bigPear', [-230, -240], 'pear', 230),
    thing('middlePear', [0, -260], 'pear', 180),
    thing('smallPear', [190, -275], 'pear', 140),
    thing('boy', [0, 130], 'boy', 300),
  ],
);
