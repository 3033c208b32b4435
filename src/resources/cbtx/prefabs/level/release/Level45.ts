import { level } from '../../../../../cbtx/game/define/level.ts';
import fork from '../../../boards/fork.ts';

export default level(fork, {
  jars: { top: 'half fire' },
  rooms: { left: 'girl, pit', middle: 'ogre, pit', right: 'slime' },
  guide: ['a', 'c', 'd'],
});
