import level from '../../../../levels/velto_kfw_level786.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip786', level);
