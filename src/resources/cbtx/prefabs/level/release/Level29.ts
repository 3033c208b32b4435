import { level } from '../../../../../cbtx/game/define/level.ts';
import shaft from '../../../boards/shaft.ts';

export default level(shaft, {
  jars: { top: 'ice', side: 'fire' },
  rooms: { upper: 'golem', lower: 'slime, lit pit', west: 'bat', ledge: 'girl' },
  guide: ['b', 'c', 'a'],
});
