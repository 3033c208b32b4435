import { level } from '../../../../../cbtx/game/define/level.ts';
import funnel from '../../../boards/funnel.ts';

export default level(funnel, {
  jars: { left: 'poison', right: 'fire' },
  rooms: { west: 'slime, pit', middle: 'girl, torch', east: 'yeti, torch' },
  guide: ['a', 'b', 'f', 'west', 'e'],
});
