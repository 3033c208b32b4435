import level from '../../../../levels/velto_kfw_level802.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip802', level);
