import level from '../../../../levels/velto_kfw_level780.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip780', level);
