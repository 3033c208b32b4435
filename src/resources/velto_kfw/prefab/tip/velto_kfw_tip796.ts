import level from '../../../../levels/velto_kfw_level796.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip796', level);
