import level from '../../../../levels/velto_kfw_level400.ts';
import { answerPicture } from './answer-picture.ts';

export default answerPicture('velto_kfw_tip400', level, { ring: /^bee7$/ });
