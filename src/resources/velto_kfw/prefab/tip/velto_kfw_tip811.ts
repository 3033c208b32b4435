import level from '../../../../levels/velto_kfw_level811.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip811', level);
