import { level } from '../../../../../cbtx/game/define/level.ts';
import siphon from '../../../boards/siphon.ts';

export default level(siphon, {
  jars: { low: 'poison', drop: 'ice' },
  rooms: { middle: 'ogre', east: 'girl, pit', high: 'slime, pit' },
  without: ['b'],
  guide: ['c', 'e', 'high', 'a'],
});
