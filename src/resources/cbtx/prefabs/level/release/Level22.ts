import { level } from '../../../../../cbtx/game/define/level.ts';
import windmill from '../../../boards/windmill.ts';

export default level(windmill, {
  jars: { hub: 'poison', corner: 'ice' },
  rooms: { north: 'slime, pit', east: 'girl', south: 'yeti, lit pit', west: 'girl' },
  guide: ['c', 'north', 'a'],
});
