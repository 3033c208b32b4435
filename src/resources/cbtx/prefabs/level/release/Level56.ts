import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'slime', lower: 'yeti, torch', east: 'girl, torch', lowEast: 'girl' },
  without: ['d', 'e'],
  guide: ['c', 'lower', 'east', 'a'],
});
