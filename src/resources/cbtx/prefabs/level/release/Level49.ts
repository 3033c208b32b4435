import { level } from '../../../../../cbtx/game/define/level.ts';
import plug from '../../../boards/plug.ts';

export default level(plug, {
  jars: { top: 'poison', side: 'fire' },
  rooms: { west: 'ogre, torch', east: 'girl, lit pit' },
  guide: ['c in', 'west', 'a'],
});
