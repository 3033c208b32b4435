import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'bat', lower: 'ogre, pit', east: 'girl, pit', lowEast: 'girl' },
  without: ['d', 'e'],
  guide: ['c', 'lower', 'east', 'a'],
});
