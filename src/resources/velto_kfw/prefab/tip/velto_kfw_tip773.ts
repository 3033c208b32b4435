import level from '../../../../levels/velto_kfw_level773.ts';
import { drawingAnswer } from './drawn.ts';

export default drawingAnswer('velto_kfw_tip773', level);
