import level from '../../../../levels/velto_kfw_level770.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip770', level);
