import { level } from '../../../../../cbtx/game/define/level.ts';
import plug from '../../../boards/plug.ts';

export default level(plug, {
  jars: { top: 'fire', side: 'half poison' },
  rooms: { west: 'girl, lit pit', east: 'ogre, pit' },
  guide: ['b in', 'a'],
});
