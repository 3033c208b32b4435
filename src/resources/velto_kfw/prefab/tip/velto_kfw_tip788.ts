import level from '../../../../levels/velto_kfw_level788.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip788', level);
