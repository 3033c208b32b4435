import { level } from '../../../../../cbtx/game/define/level.ts';
import bridge from '../../../boards/bridge.ts';

export default level(bridge, {
  jars: { left: 'fire', right: 'poison' },
  rooms: { west: 'girl, lit pit', east: 'ogre, pit' },
  without: ['d'],
  guide: ['b', 'east', 'e'],
});
