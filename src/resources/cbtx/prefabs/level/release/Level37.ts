import { level } from '../../../../../cbtx/game/define/level.ts';
import shaft from '../../../boards/shaft.ts';

export default level(shaft, {
  jars: { top: 'ice', side: 'fire' },
  rooms: { upper: 'yeti', lower: 'golem, lit pit', west: 'slime', ledge: 'girl' },
  guide: ['b', 'c', 'a'],
});
