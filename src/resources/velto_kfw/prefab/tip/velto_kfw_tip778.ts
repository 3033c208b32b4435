import level from '../../../../levels/velto_kfw_level778.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip778', level);
