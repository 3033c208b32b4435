import level from '../../../../levels/velto_kfw_level799.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip799', level);
