import level from '../../../../levels/velto_kfw_level780.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip780', level);
