import level from '../../../../levels/velto_kfw_level816.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip816', level);
