import level from '../../../../levels/velto_kfw_level803.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip803', level);
