import level from '../../../../levels/velto_kfw_level818.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip818', level);
