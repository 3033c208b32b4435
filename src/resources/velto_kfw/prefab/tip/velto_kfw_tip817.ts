import level from '../../../../levels/velto_kfw_level817.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip817', level);
