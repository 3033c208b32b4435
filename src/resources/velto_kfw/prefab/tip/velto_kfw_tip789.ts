import level from '../../../../levels/velto_kfw_level789.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip789', level);
