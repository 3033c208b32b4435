import level from '../../../../levels/velto_kfw_level804.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip804', level);
