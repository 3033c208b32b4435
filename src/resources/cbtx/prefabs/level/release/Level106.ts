import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, 90], east: [165, -20], low: [0, -290] },
    pipes: [
      ['left', 'west'],
      ['west', [-204, -70], [0, -70]],
      [[0, 184], 'low'],
      ['right', [204, 150], [0, 150]],
    ],
    pins: { a: pull('left', [-204, 250]), b: pull('right', [204, 250]) },
    dynamite: [[0, 150]],
    sponges: [[0, -130]],
    stones: { ball: [0, 184] },
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { west: 'girl, torch', east: 'ogre', low: 'girl' },
    guide: ['west', 'a', 'b'],
  },
);
