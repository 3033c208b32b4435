import level from '../../../../levels/velto_kfw_level763.ts';
import { drawn } from './drawn.ts';

export default drawn('velto_kfw_tip763', level);
