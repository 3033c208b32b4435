import { level } from '../../../../../cbtx/game/define/level.ts';
import round from '../../../boards/round.ts';

export default level(round, {
  jars: { left: 'poison', right: 'ice' },
  rooms: { first: 'slime, torch', second: 'girl, lit pit', third: 'girl, pit', fourth: 'yeti' },
  guide: ['b', 'first', 'a'],
});
