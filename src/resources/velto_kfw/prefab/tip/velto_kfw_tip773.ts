import level from '../../../../levels/velto_kfw_level773.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip773', level);
