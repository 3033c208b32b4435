import level from '../../../../levels/velto_kfw_level787.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip787', level);
