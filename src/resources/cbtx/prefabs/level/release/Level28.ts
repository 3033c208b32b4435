import { level } from '../../../../../cbtx/game/define/level.ts';
import fork from '../../../boards/fork.ts';

export default level(fork, {
  jars: { top: 'half fire' },
  rooms: { left: 'ogre, pit', middle: 'girl', right: 'slime, torch' },
  guide: ['a', 'b', 'd'],
});
