import level from '../../../../levels/velto_kfw_level784.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip784', level);
