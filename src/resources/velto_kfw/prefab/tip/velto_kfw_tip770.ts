import level from '../../../../levels/velto_kfw_level770.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip770', level);
