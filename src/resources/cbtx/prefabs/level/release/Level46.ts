import { level } from '../../../../../cbtx/game/define/level.ts';
import funnel from '../../../boards/funnel.ts';

export default level(funnel, {
  jars: { left: 'fire', right: 'half poison' },
  rooms: { west: 'girl, pit', middle: 'bat, pit', east: 'golem, lit pit' },
  without: ['a'],
  guide: ['b', 'c', 'f'],
});
