import { level } from '../../../../../cbtx/game/define/level.ts';
import round from '../../../boards/round.ts';

export default level(round, {
  jars: { left: 'poison', right: 'half fire' },
  rooms: { first: 'girl', second: 'bat, torch', third: 'golem, lit torch', fourth: 'girl, lit pit' },
  guide: ['a', 'e', 'second', 'c'],
});
