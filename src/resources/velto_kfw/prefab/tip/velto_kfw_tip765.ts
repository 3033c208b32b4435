import level from '../../../../levels/velto_kfw_level765.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip765', level);
