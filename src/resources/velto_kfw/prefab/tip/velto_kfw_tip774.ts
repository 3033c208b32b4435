import level from '../../../../levels/velto_kfw_level774.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip774', level);
