import { level } from '../../../../../cbtx/game/define/level.ts';
import fork from '../../../boards/fork.ts';

export default level(fork, {
  jars: { top: 'poison' },
  rooms: { left: 'girl, torch', middle: 'slime, lit pit', right: 'yeti, torch' },
  guide: ['a', 'c', 'right', 'd'],
});
