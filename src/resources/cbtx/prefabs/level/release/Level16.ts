import { level } from '../../../../../cbtx/game/define/level.ts';
import bolts from '../../../boards/bolts.ts';

export default level(bolts, {
  jars: { left: 'fire', right: 'half poison' },
  rooms: { west: 'girl, torch', east: 'yeti, lit pit' },
  guide: ['c', 'd'],
});
