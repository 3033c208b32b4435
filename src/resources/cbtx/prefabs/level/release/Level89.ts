import { level } from '../../../../../cbtx/game/define/level.ts';
import shaft from '../../../boards/shaft.ts';

export default level(shaft, {
  jars: { top: 'ice', side: 'poison' },
  rooms: { upper: 'slime, pit', lower: 'girl', west: 'yeti, pit', ledge: 'bat, lit pit' },
  guide: ['c', 'd', 'west', 'b', 'a'],
});
