import level from '../../../../levels/velto_kfw_level777.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip777', level);
