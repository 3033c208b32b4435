import level from '../../../../levels/velto_kfw_level820.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip820', level);
