import { level } from '../../../../../cbtx/game/define/level.ts';
import funnel from '../../../boards/funnel.ts';

export default level(funnel, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { west: 'slime, torch', middle: 'yeti, lit torch', east: 'girl, lit pit' },
  without: ['b'],
  guide: ['a', 'd', 'e'],
});
