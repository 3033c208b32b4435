import { level } from '../../../../../cbtx/game/define/level.ts';
import fork from '../../../boards/fork.ts';

export default level(fork, {
  jars: { top: 'half fire' },
  rooms: { left: 'girl', middle: 'bat, lit pit', right: 'golem, pit' },
  without: ['c'],
  guide: ['a', 'd'],
});
