import { level } from '../../../../../cbtx/game/define/level.ts';
import windmill from '../../../boards/windmill.ts';

export default level(windmill, {
  jars: { hub: 'poison', corner: 'ice' },
  rooms: { north: 'girl, lit torch', east: 'yeti, pit', south: 'girl', west: 'bat, pit' },
  guide: ['e', 'east', 'b'],
});
