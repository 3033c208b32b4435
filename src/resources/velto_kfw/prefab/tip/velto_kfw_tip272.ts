import level from '../../../../levels/velto_kfw_level272.ts';
import { placeOf, solved } from './solved.ts';

export default solved('velto_kfw_tip272', level, {
  show: /^(cloud|sun)$/,
  moved: { sun: placeOf(level, 'cloud') },
  line: '摘掉五官，圆脸放上白云',
});
