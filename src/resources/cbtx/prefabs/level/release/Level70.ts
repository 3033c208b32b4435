import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375], deepRight: [204, -328] },
    rooms: { high: [0, 210, 160], centre: [0, -40, 160], west: [-204, -70], east: [204, -70] },
    pipes: [
      ['left', [-150, 130], 'west'],
      ['right', [150, 130], 'east'],
      ['east', 'deepRight'],
      ['centre', [100, -40], 'east'],
    ],
    pins: { a: pull('right', [204, -215]) },
    dynamite: [
      [-150, 130],
      [150, 130],
    ],
  }),
  {
    jars: { left: 'ice', right: 'ice', deepRight: 'poison' },
    rooms: { high: 'yeti', centre: 'ogre, lit torch', west: 'girl, torch', east: 'girl, torch' },
    guide: ['west', 'a'],
  },
);
