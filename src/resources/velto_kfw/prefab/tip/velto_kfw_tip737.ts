import level from '../../../../levels/velto_kfw_level737.ts';
import { placeOf, solved } from './solved.ts';

export default solved('velto_kfw_tip737', level, {
  show: /^(cup|item[1-4])$/,
  moved: { item1: placeOf(level, 'item8'), item3: placeOf(level, 'item5') },
});
