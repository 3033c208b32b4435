import { level } from '../../../../../cbtx/game/define/level.ts';
import funnel from '../../../boards/funnel.ts';

export default level(funnel, {
  jars: { left: 'ice', right: 'half fire' },
  rooms: { west: 'yeti, torch', middle: 'girl', east: 'bat, pit' },
  guide: ['a', 'b', 'e', 'f'],
});
