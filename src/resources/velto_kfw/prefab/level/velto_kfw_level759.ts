import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { velto_kfw_level759 } from '../../../../levels/velto_kfw_level759.ts';
import { hairScene } from './velto_kfw_level756.ts';

export default counterLevel(
  velto_kfw_level759,
  {
    ask: '美人鱼到底有几根头发？',
    hint: '风再大一点试试。',
    answer: '先按红按钮，再按绿按钮，假发被吹跑了，一根都没有。',
    praise: '美人鱼：这件事不许说出去。',
  },
  hairScene(true),
);
