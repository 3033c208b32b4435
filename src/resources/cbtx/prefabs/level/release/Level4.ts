/*
 * Reuses the twins board, so this level sets just contents and guide order.
 */
import { level } from '../../../../../cbtx/game/define/level.ts';
import twins from '../../../boards/twins.ts';

export default level(twins, {
  jars: { left: 'ice', right: 'half poison' },
  rooms: { west: 'girl', east: 'golem, pit' },
  guide: ['east', 'b'],
});
