import { level } from '../../../../../cbtx/game/define/level.ts';
import round from '../../../boards/round.ts';

export default level(round, {
  jars: { left: 'fire', right: 'half poison' },
  rooms: { first: 'bat, lit pit', second: 'golem, pit', third: 'girl, lit pit', fourth: 'ogre, pit' },
  guide: ['a', 'c', 'fourth', 'b'],
});
