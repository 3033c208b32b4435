import level from '../../../../levels/velto_kfw_level776.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip776', level);
