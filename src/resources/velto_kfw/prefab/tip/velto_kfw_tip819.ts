import level from '../../../../levels/velto_kfw_level819.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip819', level);
