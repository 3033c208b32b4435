import { level } from '../../../../../cbtx/game/define/level.ts';
import trough from '../../../boards/trough.ts';

export default level(trough, {
  jars: { left: 'fire', top: 'poison' },
  rooms: { high: 'bat, pit', west: 'golem, lit torch', middle: 'girl, pit', east: 'ogre, torch' },
  guide: ['a', 'b', 'e', 'high', 'east', 'd'],
});
