import level from '../../../../levels/velto_kfw_level783.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip783', level);
