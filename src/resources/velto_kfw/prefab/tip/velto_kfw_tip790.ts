import level from '../../../../levels/velto_kfw_level790.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip790', level);
