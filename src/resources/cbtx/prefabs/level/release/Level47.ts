import { level } from '../../../../../cbtx/game/define/level.ts';
import hub from '../../../boards/hub.ts';

export default level(hub, {
  jars: { hub: 'poison' },
  rooms: { highWest: 'yeti, pit', highEast: 'bat, lit torch', lowWest: 'girl, torch', lowEast: 'golem, lit pit' },
  guide: ['b', 'd', 'highWest', 'a'],
});
