import level from '../../../../levels/velto_kfw_level769.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip769', level);
