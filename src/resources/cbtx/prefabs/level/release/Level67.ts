/*
 * Reuses the lanes board without f, with poison in low and half ice elsewhere.
 */
import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'half ice', middle: 'half ice', low: 'poison' },
  rooms: { attic: 'girl, pit', parlour: 'slime, lit torch', cellar: 'girl, pit' },
  without: ['f'],
  guide: ['c', 'e'],
});
