import { level } from '../../../../../cbtx/game/define/level.ts';
import balcony from '../../../boards/balcony.ts';

export default level(balcony, {
  jars: { left: 'poison', right: 'ice' },
  rooms: { balcony: 'girl, pit', west: 'yeti, lit pit', middle: 'bat, pit', east: 'golem' },
  guide: ['a', 'c', 'd', 'f', 'balcony', 'b'],
});
