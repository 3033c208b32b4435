import level from '../../../../levels/velto_kfw_level399.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip399', level, { ring: /^bear$/ });
