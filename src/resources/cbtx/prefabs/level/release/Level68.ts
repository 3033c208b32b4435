import { level } from '../../../../../cbtx/game/define/level.ts';
import gallery from '../../../boards/gallery.ts';

export default level(gallery, {
  jars: { left: 'poison', right: 'fire' },
  rooms: { west: 'golem, torch', middle: 'ogre', east: 'girl, torch' },
  guide: ['b', 'c', 'd', 'e'],
});
