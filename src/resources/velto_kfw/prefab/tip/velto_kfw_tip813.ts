import level from '../../../../levels/velto_kfw_level813.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip813', level);
