import { level } from '../../../../../cbtx/game/define/level.ts';
import crypt from '../../../boards/crypt.ts';

export default level(crypt, {
  jars: { left: 'fire', right: 'poison' },
  rooms: { altar: 'ogre, lit pit', west: 'nobody', east: 'slime, pit', lowWest: 'girl, pit', lowEast: 'yeti, lit pit' },
  without: ['b'],
  guide: ['c', 'east', 'e'],
});
