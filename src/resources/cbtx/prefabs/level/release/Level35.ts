import { level } from '../../../../../cbtx/game/define/level.ts';
import bridge from '../../../boards/bridge.ts';

export default level(bridge, {
  jars: { left: 'fire', right: 'ice' },
  rooms: { west: 'girl, torch', east: 'ogre, lit torch' },
  guide: ['a', 'c', 'e'],
});
