import level from '../../../../levels/velto_kfw_level795.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip795', level);
