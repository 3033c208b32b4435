import { level } from '../../../../../cbtx/game/define/level.ts';
import balcony from '../../../boards/balcony.ts';

export default level(balcony, {
  jars: { left: 'fire', right: 'poison' },
  rooms: { balcony: 'ogre, pit', west: 'slime, lit torch', middle: 'girl, lit pit', east: 'yeti, torch' },
  guide: ['a', 'b', 'c', 'east', 'd'],
});
