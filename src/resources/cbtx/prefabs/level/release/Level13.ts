import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/** Doors let everything through to the next room. */
export default level(
  board({
    jars: { left: [-102, 375], right: [102, 375] },
    rooms: { west: [-102, 20], east: [102, 20] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['west', 'east'],
    ],
    pins: { a: pull('left', [-102, 210]), b: pull('right', [102, 210]) },
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { west: 'girl, pit', east: 'ogre' },
    guide: ['west', 'a'],
  },
);
