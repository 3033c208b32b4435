import level from '../../../../levels/velto_kfw_level810.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip810', level);
