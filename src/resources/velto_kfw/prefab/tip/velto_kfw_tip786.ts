import level from '../../../../levels/velto_kfw_level786.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip786', level);
