import { level } from '../../../../../cbtx/game/define/level.ts';
import shaft from '../../../boards/shaft.ts';

export default level(shaft, {
  jars: { top: 'ice', side: 'poison' },
  rooms: { upper: 'yeti', lower: 'bat, lit pit', west: 'golem, pit', ledge: 'girl, pit' },
  guide: ['c', 'west', 'b', 'a'],
});
