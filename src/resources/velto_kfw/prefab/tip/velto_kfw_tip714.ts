import level from '../../../../levels/velto_kfw_level714.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip714', level, { ring: /^behind6$/ });
