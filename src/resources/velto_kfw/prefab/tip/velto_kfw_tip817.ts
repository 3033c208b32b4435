import level from '../../../../levels/velto_kfw_level817.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip817', level);
