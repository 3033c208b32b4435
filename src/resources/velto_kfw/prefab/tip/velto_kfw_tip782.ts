import level from '../../../../levels/velto_kfw_level782.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip782', level);
