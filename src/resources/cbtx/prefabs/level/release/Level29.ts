import { level } from '../../../../../cbtx/game/define/level.ts';
import shaft from '../../../boards/shaft.ts';

export default level(shaft, {
  jars: { top: 'ice', side: 'fire' },
  rooms: { upper: 'golem, pit', lower: 'girl, pit', west: 'bat, pit', ledge: 'girl, pit' },
  guide: ['b', 'lower', 'a'],
});
