import { level } from '../../../../../cbtx/game/define/level.ts';
import gate from '../../../boards/gate.ts';

export default level(gate, {
  jars: { left: 'ice', middle: 'fire', right: 'fire' },
  rooms: { west: 'golem', centre: 'girl, lit pit', east: 'slime, lit pit' },
  without: ['c'],
  guide: ['a half', 'b'],
});
