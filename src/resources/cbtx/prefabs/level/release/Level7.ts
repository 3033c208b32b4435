import { level } from '../../../../../cbtx/game/define/level.ts';
import organ from '../../../boards/organ.ts';

export default level(organ, {
  jars: { left: 'fire', top: 'ice', right: 'fire' },
  rooms: { west: 'ogre, lit pit', east: 'girl' },
  guide: ['a'],
});
