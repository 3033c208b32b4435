import level from '../../../../levels/velto_kfw_level779.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip779', level);
