import { level } from '../../../../../cbtx/game/define/level.ts';
import trough from '../../../boards/trough.ts';

export default level(trough, {
  jars: { left: 'fire', top: 'poison' },
  rooms: { high: 'ogre, pit', west: 'nobody', middle: 'slime, lit pit', east: 'girl, pit' },
  guide: ['b', 'd', 'high', 'e'],
});
