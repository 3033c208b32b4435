import { level } from '../../../../../cbtx/game/define/level.ts';
import windmill from '../../../boards/windmill.ts';

export default level(windmill, {
  jars: { hub: 'poison', corner: 'ice' },
  rooms: { north: 'girl, torch', east: 'golem, lit torch', south: 'ogre, pit', west: 'slime, pit' },
  guide: ['b', 'e', 'south', 'c'],
});
