import { level } from '../../../../../cbtx/game/define/level.ts';
import organ from '../../../boards/organ.ts';

export default level(organ, {
  jars: { left: 'fire', top: 'poison', right: 'fire' },
  rooms: { west: 'bat, pit', east: 'girl, lit torch' },
  guide: ['a'],
});
