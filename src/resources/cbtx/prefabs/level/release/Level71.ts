import { level } from '../../../../../cbtx/game/define/level.ts';
import round from '../../../boards/round.ts';

export default level(round, {
  jars: { left: 'ice', right: 'fire' },
  rooms: { first: 'bat', second: 'girl, pit', third: 'golem, torch', fourth: 'nobody' },
  guide: ['a', 'e', 'second', 'c'],
});
