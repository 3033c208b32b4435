import level from '../../../../levels/velto_kfw_level783.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip783', level);
