import level from '../../../../levels/velto_kfw_level767.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip767', level);
