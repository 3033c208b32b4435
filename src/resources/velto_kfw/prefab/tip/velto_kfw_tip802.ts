import level from '../../../../levels/velto_kfw_level802.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip802', level);
