import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'girl, lit pit', lower: 'ogre, pit', east: 'yeti, pit', lowEast: 'golem, lit pit' },
  without: ['c', 'd', 'e'],
  guide: ['a', 'lower'],
});
