import level from '../../../../levels/velto_kfw_level794.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip794', level);
