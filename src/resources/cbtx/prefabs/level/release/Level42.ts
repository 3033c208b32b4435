/*
 * Places four rooms on one joined network, where the middle column meets pipes from both sides,
 * yet the guide needs just room west and pin a.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin a is 304 long and columns are 204 apart, so it can reach both x -204 and x 0. West comes
 * before a, which stands between the half ice and that room.
 */
export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328], deep: [0, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], east: [204, 40], high: [0, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['east', 'deepRight'],
      ['west', [0, 40]],
      ['high', [0, -125]],
      [[0, 40], 'deep'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [-204, 185], { length: 304 }),
      b: pull('down', [-56, 40], { length: 100 }),
      c: pull('right', [0, -40], { length: 100 }),
      d: pull('down', [102, -125], { length: 100 }),
    },
  }),
  {
    jars: { left: 'half ice', deepRight: 'poison', deep: 'poison' },
    rooms: { west: 'girl, pit', lowWest: 'ogre, pit', east: 'girl, pit', high: 'girl' },
    guide: ['west', 'a'],
  },
);
