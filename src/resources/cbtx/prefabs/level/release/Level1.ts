import { level } from '../../../../../cbtx/game/define/level.ts';
import twins from '../../../boards/twins.ts';

export default level(twins, {
  jars: { left: 'fire', right: 'half ice' },
  rooms: { west: 'ogre', east: 'girl' },
  guide: ['a'],
});
