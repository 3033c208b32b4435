import { level } from '../../../../../cbtx/game/define/level.ts';
import tee from '../../../boards/tee.ts';

export default level(tee, {
  jars: { top: 'ice' },
  rooms: { west: 'golem, torch', east: 'girl, torch' },
  without: ['b', 'c'],
  guide: ['east', 'a'],
});
