import { level } from '../../../../../cbtx/game/define/level.ts';
import trough from '../../../boards/trough.ts';

export default level(trough, {
  jars: { left: 'ice', top: 'fire' },
  rooms: { high: 'girl, lit pit', west: 'slime, pit', middle: 'yeti, lit pit', east: 'bat' },
  guide: ['a', 'b', 'd'],
});
