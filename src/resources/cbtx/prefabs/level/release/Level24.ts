import { level } from '../../../../../cbtx/game/define/level.ts';
import gallery from '../../../boards/gallery.ts';

export default level(gallery, {
  jars: { left: 'fire', right: 'half poison' },
  rooms: { west: 'yeti', middle: 'bat', east: 'girl' },
  guide: ['a', 'c', 'e'],
});
