import level from '../../../../levels/velto_kfw_level764.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip764', level);
