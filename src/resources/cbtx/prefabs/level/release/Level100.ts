import { level } from '../../../../../cbtx/game/define/level.ts';
import round from '../../../boards/round.ts';

export default level(round, {
  jars: { left: 'poison', right: 'half ice' },
  rooms: { first: 'girl, pit', second: 'yeti, lit pit', third: 'bat, pit', fourth: 'golem' },
  guide: ['a', 'b', 'c', 'third', 'e'],
});
