import level from '../../../../levels/velto_kfw_level775.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip775', level);
