import { level } from '../../../../../cbtx/game/define/level.ts';
import crypt from '../../../boards/crypt.ts';

export default level(crypt, {
  jars: { left: 'fire', right: 'poison' },
  rooms: { altar: 'girl, pit', west: 'nobody', east: 'bat, pit', lowWest: 'golem, pit', lowEast: 'girl, torch' },
  without: ['b'],
  guide: ['east', 'e', 'lowWest', 'c'],
});
