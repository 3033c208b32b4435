import { level } from '../../../../../cbtx/game/define/level.ts';
import bridge from '../../../boards/bridge.ts';

export default level(bridge, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { west: 'girl', east: 'slime, lit pit' },
  guide: ['b', 'e'],
});
