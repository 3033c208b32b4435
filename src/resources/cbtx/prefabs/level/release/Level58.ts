import { level } from '../../../../../cbtx/game/define/level.ts';
import weir from '../../../boards/weir.ts';

export default level(weir, {
  jars: { left: 'ice', right: 'fire', deep: 'poison' },
  rooms: { middle: 'bat, torch', west: 'girl, lit torch', east: 'golem, torch' },
  without: ['c'],
  guide: ['a', 'd'],
});
