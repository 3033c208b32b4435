import level from '../../../../levels/velto_kfw_level772.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip772', level);
