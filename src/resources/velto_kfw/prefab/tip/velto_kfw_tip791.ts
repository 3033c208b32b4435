import level from '../../../../levels/velto_kfw_level791.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip791', level);
