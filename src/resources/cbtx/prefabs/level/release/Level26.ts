import { level } from '../../../../../cbtx/game/define/level.ts';
import trough from '../../../boards/trough.ts';

export default level(trough, {
  jars: { left: 'fire', top: 'ice' },
  rooms: { high: 'girl, pit', west: 'bat, lit pit', middle: 'golem, lit pit', east: 'ogre' },
  guide: ['a', 'c', 'd'],
});
