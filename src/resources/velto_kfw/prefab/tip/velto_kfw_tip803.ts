import level from '../../../../levels/velto_kfw_level803.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip803', level);
