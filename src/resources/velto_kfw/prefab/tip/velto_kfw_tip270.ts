import level from '../../../../levels/velto_kfw_level270.ts';
import { placeOf, solved } from './solved.ts';

export default solved('velto_kfw_tip270', level, { moved: { bar1: placeOf(level, 'bar2') }, line: '9 - 7 = 2' });
