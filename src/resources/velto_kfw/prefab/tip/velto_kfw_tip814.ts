import level from '../../../../levels/velto_kfw_level814.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip814', level);
