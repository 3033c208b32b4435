import { level } from '../../../../../cbtx/game/define/level.ts';
import rain from '../../../boards/rain.ts';

export default level(rain, {
  jars: { sky: 'fire' },
  rooms: { west: 'yeti', middle: 'girl', east: 'bat' },
  guide: ['a', 'c'],
});
