import level from '../../../../levels/velto_kfw_level805.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip805', level);
