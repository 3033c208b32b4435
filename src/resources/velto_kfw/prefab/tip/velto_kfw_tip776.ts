import level from '../../../../levels/velto_kfw_level776.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip776', level);
