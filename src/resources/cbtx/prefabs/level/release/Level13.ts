import { level } from '../../../../../cbtx/game/define/level.ts';
import shaft from '../../../boards/shaft.ts';

export default level(shaft, {
  jars: { top: 'ice', side: 'fire' },
  rooms: { upper: 'bat', lower: 'golem, lit pit', west: 'ogre, torch', ledge: 'girl, lit pit' },
  guide: ['b', 'c', 'a'],
});
