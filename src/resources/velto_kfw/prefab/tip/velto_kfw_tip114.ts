import level from '../../../../levels/velto_kfw_level114.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip114', level, { show: /^(img|btn|c|row)/, lit: /^c(1|2|12)$/ });
