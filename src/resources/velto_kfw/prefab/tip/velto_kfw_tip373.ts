import level from '../../../../levels/velto_kfw_level373.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip373', level, { ring: /^star5$/ });
