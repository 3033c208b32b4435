import level from '../../../../levels/velto_kfw_level265.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip265', level, { lit: /^redString$/, show: /^(image|ball|redString)/ });
