import { level } from '../../../../../cbtx/game/define/level.ts';
import round from '../../../boards/round.ts';

export default level(round, {
  jars: { left: 'poison', right: 'ice' },
  rooms: { first: 'bat, pit', second: 'girl, pit', third: 'golem, lit pit', fourth: 'ogre, pit' },
  guide: ['b', 'c', 'e', 'first', 'a'],
});
