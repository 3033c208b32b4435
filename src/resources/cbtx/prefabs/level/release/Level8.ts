import { level } from '../../../../../cbtx/game/define/level.ts';
import organ from '../../../boards/organ.ts';

export default level(organ, {
  jars: { left: 'fire', top: 'fire', right: 'ice' },
  rooms: { west: 'girl, lit pit', east: 'bat' },
  guide: ['c'],
});
