import { level } from '../../../../../cbtx/game/define/level.ts';
import gate from '../../../boards/gate.ts';

export default level(gate, {
  jars: { left: 'fire', middle: 'ice', right: 'ice' },
  rooms: { west: 'bat, lit torch', centre: 'girl, torch', east: 'golem' },
  without: ['d', 'c'],
  guide: ['centre', 'a'],
});
