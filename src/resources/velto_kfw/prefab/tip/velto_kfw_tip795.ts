import level from '../../../../levels/velto_kfw_level795.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip795', level);
