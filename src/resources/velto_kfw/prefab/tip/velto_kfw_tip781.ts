import level from '../../../../levels/velto_kfw_level781.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip781', level);
