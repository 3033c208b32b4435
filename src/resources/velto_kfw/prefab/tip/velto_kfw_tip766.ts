import level from '../../../../levels/velto_kfw_level766.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip766', level);
