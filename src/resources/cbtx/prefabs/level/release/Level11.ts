import { level } from '../../../../../cbtx/game/define/level.ts';
import shaft from '../../../boards/shaft.ts';

export default level(shaft, {
  jars: { top: 'poison', side: 'fire' },
  rooms: { upper: 'yeti, lit pit', lower: 'bat', west: 'golem, lit torch', ledge: 'girl, torch' },
  guide: ['b', 'c', 'a'],
});
