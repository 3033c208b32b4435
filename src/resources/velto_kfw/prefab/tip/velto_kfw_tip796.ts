import level from '../../../../levels/velto_kfw_level796.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip796', level);
