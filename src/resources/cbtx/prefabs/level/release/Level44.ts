import { level } from '../../../../../cbtx/game/define/level.ts';
import gallery from '../../../boards/gallery.ts';

export default level(gallery, {
  jars: { left: 'poison', right: 'half fire' },
  rooms: { west: 'ogre, lit torch', middle: 'girl, pit', east: 'slime, torch' },
  guide: ['a', 'b', 'e', 'f'],
});
