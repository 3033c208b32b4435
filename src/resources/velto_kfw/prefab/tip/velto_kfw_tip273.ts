import level from '../../../../levels/velto_kfw_level273.ts';
import { placeOf, solved } from './solved.ts';

export default solved('velto_kfw_tip273', level, {
  moved: { mainBar1: placeOf(level, 'target1'), mainBar2: placeOf(level, 'target2') },
});
