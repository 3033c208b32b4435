import level from '../../../../levels/velto_kfw_level400.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip400', level, { ring: /^bee7$/ });
