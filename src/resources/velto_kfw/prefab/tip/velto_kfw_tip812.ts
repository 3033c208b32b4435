import level from '../../../../levels/velto_kfw_level812.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip812', level);
