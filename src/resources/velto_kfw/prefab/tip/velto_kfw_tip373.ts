import level from '../../../../levels/velto_kfw_level373.ts';
import { answerPicture } from './answer-picture.ts';

export default answerPicture('velto_kfw_tip373', level, { ring: /^star5$/ });
