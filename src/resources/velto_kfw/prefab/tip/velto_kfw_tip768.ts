import level from '../../../../levels/velto_kfw_level768.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip768', level);
