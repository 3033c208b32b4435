import { level } from '../../../../../cbtx/game/define/level.ts';
import trident from '../../../boards/trident.ts';

export default level(trident, {
  jars: { left: 'fire', top: 'fire', right: 'ice' },
  rooms: { west: 'golem', middle: 'girl, lit pit', east: 'ogre, pit' },
  guide: ['a', 'c', 'f'],
});
