import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'fire', deep: 'poison' },
  rooms: { upper: 'ogre, pit', lower: 'ogre, pit', east: 'girl, pit', lowEast: 'girl, pit' },
  without: ['d', 'e'],
  guide: ['b', 'upper', 'lower', 'c'],
});
