import { level } from '../../../../../cbtx/game/define/level.ts';
import crypt from '../../../boards/crypt.ts';

export default level(crypt, {
  jars: { left: 'fire', right: 'ice' },
  rooms: {
    altar: 'nobody',
    west: 'golem, lit pit',
    east: 'ogre, torch',
    lowWest: 'slime, torch',
    lowEast: 'girl, pit',
  },
  without: ['b'],
  guide: ['d', 'e', 'lowEast', 'c'],
});
