import level from '../../../../levels/velto_kfw_level800.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip800', level);
