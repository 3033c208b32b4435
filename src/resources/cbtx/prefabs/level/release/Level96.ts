import { level } from '../../../../../cbtx/game/define/level.ts';
import trough from '../../../boards/trough.ts';

export default level(trough, {
  jars: { left: 'poison', top: 'ice' },
  rooms: { high: 'bat, pit', west: 'girl, pit', middle: 'golem, lit pit', east: 'ogre, pit' },
  guide: ['a', 'c', 'e', 'high', 'east', 'd'],
});
