import { level } from '../../../../../cbtx/game/define/level.ts';
import balcony from '../../../boards/balcony.ts';

export default level(balcony, {
  jars: { left: 'ice', right: 'fire' },
  rooms: { balcony: 'golem', west: 'girl', middle: 'girl, lit pit', east: 'ogre' },
  guide: ['b', 'd'],
});
