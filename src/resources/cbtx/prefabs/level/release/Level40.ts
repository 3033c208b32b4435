import { level } from '../../../../../cbtx/game/define/level.ts';
import crypt from '../../../boards/crypt.ts';

export default level(crypt, {
  jars: { left: 'fire', right: 'poison' },
  rooms: { altar: 'nobody', west: 'girl, pit', east: 'bat, lit pit', lowWest: 'golem, torch', lowEast: 'ogre, pit' },
  without: ['b'],
  guide: ['e', 'lowWest', 'lowEast', 'c'],
});
