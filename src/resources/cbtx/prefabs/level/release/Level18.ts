import { level } from '../../../../../cbtx/game/define/level.ts';
import windmill from '../../../boards/windmill.ts';

export default level(windmill, {
  jars: { hub: 'ice', corner: 'poison' },
  rooms: { north: 'bat, torch', east: 'girl, torch', south: 'golem, pit', west: 'nobody' },
  guide: ['a', 'c'],
});
