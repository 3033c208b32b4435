import level from '../../../../levels/velto_kfw_level815.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip815', level);
