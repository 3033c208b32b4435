import level, { velto_kfw_level403 } from '../../../../levels/velto_kfw_level403.ts';
import { piped } from './piped.ts';

export default piped('velto_kfw_tip403', level, new velto_kfw_level403().rightArray);
