import level from '../../../../levels/velto_kfw_level785.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip785', level);
