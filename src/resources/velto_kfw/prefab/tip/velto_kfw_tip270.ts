import level from '../../../../levels/velto_kfw_level270.ts';
import { placeOf, solved } from './solved.ts';

export default solved('velto_kfw_tip270', level, { moved: { bar: placeOf(level, 'gap') }, line: '9 - 7 = 2' });
