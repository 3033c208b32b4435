import { level } from '../../../../../cbtx/game/define/level.ts';
import plug from '../../../boards/plug.ts';

export default level(plug, {
  jars: { top: 'fire', side: 'ice' },
  rooms: { west: 'girl, lit torch', east: 'yeti, lit pit' },
  without: ['c'],
  guide: ['b in', 'a'],
});
