import { level } from '../../../../../cbtx/game/define/level.ts';
import funnel from '../../../boards/funnel.ts';

export default level(funnel, {
  jars: { left: 'poison', right: 'half fire' },
  rooms: { west: 'girl, lit pit', middle: 'bat', east: 'golem, lit pit' },
  guide: ['b', 'd', 'f'],
});
