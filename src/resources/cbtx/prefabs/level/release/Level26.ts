import { level } from '../../../../../cbtx/game/define/level.ts';
import windmill from '../../../boards/windmill.ts';

export default level(windmill, {
  jars: { hub: 'fire', corner: 'ice' },
  rooms: { north: 'golem, pit', east: 'ogre', south: 'slime, lit pit', west: 'girl' },
  guide: ['a', 'b', 'c'],
});
