import level from '../../../../levels/velto_kfw_level798.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip798', level);
