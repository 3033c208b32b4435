import { level } from '../../../../../cbtx/game/define/level.ts';
import quarters from '../../../boards/quarters.ts';

export default level(quarters, {
  jars: { left: 'poison', right: 'fire' },
  rooms: { highWest: 'girl, torch', highEast: 'ogre, lit pit', lowWest: 'slime, pit', lowEast: 'yeti' },
  guide: ['a', 'b', 'c', 'd', 'f', 'lowWest', 'e'],
});
