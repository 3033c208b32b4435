import level from '../../../../levels/velto_kfw_level808.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip808', level);
