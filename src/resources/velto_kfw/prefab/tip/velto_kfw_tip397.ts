import level from '../../../../levels/velto_kfw_level397.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip397', level, { ring: /^handle$/ });
