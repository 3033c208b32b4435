import { level } from '../../../../../cbtx/game/define/level.ts';
import trough from '../../../boards/trough.ts';

export default level(trough, {
  jars: { left: 'poison', top: 'ice' },
  rooms: { high: 'girl, lit pit', west: 'golem, lit pit', middle: 'ogre, torch', east: 'slime, lit pit' },
  guide: ['a', 'd', 'middle', 'c'],
});
