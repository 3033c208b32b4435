import level from '../../../../levels/velto_kfw_level714.ts';
import { answerPicture } from './answer-picture.ts';

export default answerPicture('velto_kfw_tip714', level, { ring: /^behind6$/ });
