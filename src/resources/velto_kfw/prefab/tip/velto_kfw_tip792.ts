import level from '../../../../levels/velto_kfw_level792.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip792', level);
