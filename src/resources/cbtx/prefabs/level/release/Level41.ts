import { level } from '../../../../../cbtx/game/define/level.ts';
import hub from '../../../boards/hub.ts';

export default level(hub, {
  jars: { hub: 'fire' },
  rooms: { highWest: 'girl', highEast: 'golem', lowWest: 'ogre', lowEast: 'slime' },
  guide: ['b', 'c', 'd'],
});
