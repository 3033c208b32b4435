import level from '../../../../levels/velto_kfw_level782.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip782', level);
