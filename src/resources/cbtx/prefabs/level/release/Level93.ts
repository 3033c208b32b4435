import { level } from '../../../../../cbtx/game/define/level.ts';
import funnel from '../../../boards/funnel.ts';

export default level(funnel, {
  jars: { left: 'poison', right: 'half fire' },
  rooms: { west: 'ogre, pit', middle: 'girl, lit torch', east: 'slime, lit torch' },
  guide: ['a', 'b', 'f', 'west', 'e'],
});
