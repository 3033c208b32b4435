import level from '../../../../levels/velto_kfw_level771.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip771', level);
