/*
 * Reuses the plug board without c; the guide needs just b and a.
 */
import { level } from '../../../../../cbtx/game/define/level.ts';
import plug from '../../../boards/plug.ts';

export default level(plug, {
  jars: { top: 'fire', side: 'half ice' },
  rooms: { west: 'girl', east: 'ogre' },
  without: ['c'],
  guide: ['b in', 'a'],
});
