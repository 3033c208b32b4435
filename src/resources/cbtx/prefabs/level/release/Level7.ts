import { level } from '../../../../../cbtx/game/define/level.ts';
import tee from '../../../boards/tee.ts';

/** The fire pit protects the girl from ice. */
export default level(tee, {
  jars: { top: 'half ice' },
  rooms: { west: 'girl, pit', east: 'bat' },
  without: ['b', 'c'],
  guide: ['west', 'a'],
});
