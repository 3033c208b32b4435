import level from '../../../../levels/velto_kfw_level793.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip793', level);
