import { level } from '../../../../../cbtx/game/define/level.ts';
import windmill from '../../../boards/windmill.ts';

export default level(windmill, {
  jars: { hub: 'poison', corner: 'ice' },
  rooms: { north: 'girl, torch', east: 'yeti, pit', south: 'bat, lit pit', west: 'golem' },
  guide: ['c', 'e', 'east', 'b'],
});
