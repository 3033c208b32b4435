import { level } from '../../../../../cbtx/game/define/level.ts';
import gallery from '../../../boards/gallery.ts';

export default level(gallery, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { west: 'slime', middle: 'yeti', east: 'girl, lit pit' },
  guide: ['a', 'c', 'e'],
});
