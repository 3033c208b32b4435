import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'ice', low: 'fire' },
  rooms: { west: 'girl', middle: 'slime, lit pit', east: 'yeti' },
  guide: ['a', 'e'],
});
