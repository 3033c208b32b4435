import level from '../../../../levels/velto_kfw_level791.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip791', level);
