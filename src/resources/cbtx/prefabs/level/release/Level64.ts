import { level } from '../../../../../cbtx/game/define/level.ts';
import balcony from '../../../boards/balcony.ts';

export default level(balcony, {
  jars: { left: 'fire', right: 'ice' },
  rooms: { balcony: 'golem, lit pit', west: 'girl', middle: 'ogre, pit', east: 'girl, lit pit' },
  guide: ['a', 'b', 'd', 'f'],
});
