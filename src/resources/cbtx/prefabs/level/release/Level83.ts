import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [-47, -328] },
    rooms: { highWest: [-204, 270], highEast: [110, 270], west: [-204, -40], east: [110, -40] },
    pipes: [
      ['deep', [-47, -195], [-204, -195], 'west'],
      [[-47, -195], [110, -195], 'east'],
      ['west', 'highWest'],
      ['east', 'highEast'],
      [[-20, 360], [-20, 250], 'highWest'],
    ],
    pins: { a: pull('right', [-47, -228], { length: 230 }) },
    glass: [[-204, 105]],
    ice: [[-20, 315]],
  }),
  {
    jars: { deep: 'poison' },
    rooms: { highWest: 'slime', highEast: 'bat, torch', west: 'ogre, lit torch', east: 'girl, pit' },
    guide: ['highEast', 'a'],
  },
);
