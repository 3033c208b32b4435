import { level } from '../../../../../cbtx/game/define/level.ts';
import plug from '../../../boards/plug.ts';

export default level(plug, {
  jars: { top: 'poison', side: 'half ice' },
  rooms: { west: 'slime, lit torch', east: 'girl, lit pit' },
  guide: ['c in', 'a'],
});
