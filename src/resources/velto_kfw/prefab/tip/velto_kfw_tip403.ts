import level, { velto_kfw_level403 } from '../../../../levels/velto_kfw_level403.ts';
import { pipeAnswer } from './piped.ts';

export default pipeAnswer('velto_kfw_tip403', level, new velto_kfw_level403().rightArray);
