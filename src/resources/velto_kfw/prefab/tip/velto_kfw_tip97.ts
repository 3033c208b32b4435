import level from '../../../../levels/velto_kfw_level97.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip97', level, { show: /^btn/, ring: /^btn3$/ });
