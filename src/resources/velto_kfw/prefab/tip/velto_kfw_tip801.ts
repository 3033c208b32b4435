import level from '../../../../levels/velto_kfw_level801.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip801', level);
