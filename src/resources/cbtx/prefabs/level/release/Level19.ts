import { level } from '../../../../../cbtx/game/define/level.ts';
import bridge from '../../../boards/bridge.ts';

export default level(bridge, {
  jars: { left: 'fire', right: 'ice' },
  rooms: { west: 'yeti, lit pit', east: 'girl' },
  guide: ['a', 'd'],
});
