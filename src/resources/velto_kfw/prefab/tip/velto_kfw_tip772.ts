import level from '../../../../levels/velto_kfw_level772.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip772', level);
