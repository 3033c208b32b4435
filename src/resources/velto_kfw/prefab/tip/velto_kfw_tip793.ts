import level from '../../../../levels/velto_kfw_level793.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip793', level);
