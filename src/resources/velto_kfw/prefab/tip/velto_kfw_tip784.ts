import level from '../../../../levels/velto_kfw_level784.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip784', level);
