import level from '../../../../levels/velto_kfw_level667.ts';
import { solved } from './solved.ts';

export default solved('velto_kfw_tip667', level, { lit: /^spot/, ring: /^spot/ });
