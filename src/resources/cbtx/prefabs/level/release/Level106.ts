import { level } from '../../../../../cbtx/game/define/level.ts';
import spine from '../../../boards/spine.ts';

export default level(spine, {
  jars: { top: 'poison' },
  rooms: { highWest: 'ogre, torch', highEast: 'slime, pit', west: 'girl, pit', middle: 'girl', east: 'yeti, lit pit' },
  guide: ['a', 'd', 'highWest', 'b', 'highEast', 'c'],
});
