import { level } from '../../../../../cbtx/game/define/level.ts';
import hub from '../../../boards/hub.ts';

export default level(hub, {
  jars: { hub: 'ice' },
  rooms: { highWest: 'girl, lit pit', highEast: 'bat', lowWest: 'golem, pit', lowEast: 'girl' },
  guide: ['b', 'c'],
});
