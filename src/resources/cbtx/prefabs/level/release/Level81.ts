import { level } from '../../../../../cbtx/game/define/level.ts';
import shaft from '../../../boards/shaft.ts';

export default level(shaft, {
  jars: { top: 'fire', side: 'ice' },
  rooms: { upper: 'slime, lit torch', lower: 'girl, pit', west: 'yeti, pit', ledge: 'bat, pit' },
  guide: ['b', 'd', 'lower', 'c', 'a'],
});
