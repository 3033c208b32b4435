import { level } from '../../../../../cbtx/game/define/level.ts';
import gallery from '../../../boards/gallery.ts';

export default level(gallery, {
  jars: { left: 'ice', right: 'half fire' },
  rooms: { west: 'ogre, lit torch', middle: 'slime, pit', east: 'girl, torch' },
  guide: ['b', 'c', 'd', 'e'],
});
