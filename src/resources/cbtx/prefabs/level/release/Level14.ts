import { level } from '../../../../../cbtx/game/define/level.ts';
import tee from '../../../boards/tee.ts';

/** Not every fire wants to be lit. */
export default level(tee, {
  jars: { top: 'ice' },
  rooms: { west: 'golem, torch', east: 'girl, torch' },
  without: ['b', 'c'],
  guide: ['east', 'a'],
});
