import { level } from '../../../../../cbtx/game/define/level.ts';
import shaft from '../../../boards/shaft.ts';

export default level(shaft, {
  jars: { top: 'fire', side: 'poison' },
  rooms: { upper: 'golem, lit pit', lower: 'girl, pit', west: 'ogre, pit', ledge: 'slime, lit pit' },
  guide: ['c', 'd', 'west', 'b', 'a'],
});
