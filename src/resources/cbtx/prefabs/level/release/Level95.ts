import { level } from '../../../../../cbtx/game/define/level.ts';
import fork from '../../../boards/fork.ts';

export default level(fork, {
  jars: { top: 'poison' },
  rooms: { left: 'girl, pit', middle: 'golem, pit', right: 'ogre, torch' },
  without: ['b'],
  guide: ['a', 'middle', 'c', 'right', 'd'],
});
