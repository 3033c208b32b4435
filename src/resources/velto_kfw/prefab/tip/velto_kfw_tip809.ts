import level from '../../../../levels/velto_kfw_level809.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip809', level);
