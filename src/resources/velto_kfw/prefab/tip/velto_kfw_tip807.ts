import level from '../../../../levels/velto_kfw_level807.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip807', level);
