import { level } from '../../../../../cbtx/game/define/level.ts';
import balcony from '../../../boards/balcony.ts';

export default level(balcony, {
  jars: { left: 'fire', right: 'poison' },
  rooms: { balcony: 'bat, pit', west: 'golem, lit torch', middle: 'girl, pit', east: 'ogre, torch' },
  guide: ['a', 'b', 'c', 'east', 'd'],
});
