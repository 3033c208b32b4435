import level from '../../../../levels/velto_kfw_level814.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip814', level);
