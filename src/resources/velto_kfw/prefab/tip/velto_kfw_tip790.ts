import level from '../../../../levels/velto_kfw_level790.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip790', level);
