import { level } from '../../../../../cbtx/game/define/level.ts';
import fork from '../../../boards/fork.ts';

export default level(fork, {
  jars: { top: 'half ice' },
  rooms: { left: 'girl, torch', middle: 'golem', right: 'girl' },
  without: ['b', 'c'],
  guide: ['left', 'a'],
});
