import { level } from '../../../../../cbtx/game/define/level.ts';
import siphon from '../../../boards/siphon.ts';

export default level(siphon, {
  jars: { low: 'ice', drop: 'poison' },
  rooms: { middle: 'slime, lit torch', east: 'yeti, pit', high: 'girl, torch' },
  guide: ['a', 'c', 'd', 'e', 'high', 'b'],
});
