import level from '../../../../levels/velto_kfw_level797.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip797', level);
