import level from '../../../../levels/velto_kfw_level778.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip778', level);
