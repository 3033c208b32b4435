import level from '../../../../levels/velto_kfw_level806.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip806', level);
