import { level } from '../../../../../cbtx/game/define/level.ts';
import hub from '../../../boards/hub.ts';

export default level(hub, {
  jars: { hub: 'fire' },
  rooms: { highWest: 'golem', highEast: 'ogre, lit pit', lowWest: 'slime, pit', lowEast: 'girl' },
  guide: ['a', 'b', 'c'],
});
