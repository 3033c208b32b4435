import { level } from '../../../../../cbtx/game/define/level.ts';
import bridge from '../../../boards/bridge.ts';

export default level(bridge, {
  jars: { left: 'fire', right: 'half ice' },
  rooms: { west: 'girl', east: 'yeti, lit pit' },
  guide: ['a', 'c', 'e'],
});
