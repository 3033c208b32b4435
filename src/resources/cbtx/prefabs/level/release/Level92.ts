import { level } from '../../../../../cbtx/game/define/level.ts';
import fork from '../../../boards/fork.ts';

export default level(fork, {
  jars: { top: 'half poison' },
  rooms: { left: 'yeti, pit', middle: 'girl, torch', right: 'bat, torch' },
  without: ['c'],
  guide: ['a', 'left', 'b', 'right', 'd'],
});
