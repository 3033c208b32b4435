import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/** Gas rises, lava falls. */
export default level(
  board({
    jars: { left: [-204, 20], right: [204, 20] },
    rooms: { high: [0, 320, 220], low: [0, -280, 220] },
    pipes: [
      ['high', 'low'],
      ['left', 'right'],
    ],
    pins: { a: pull('down', [-75, 20], { length: 150 }), b: pull('up', [75, 20], { length: 150 }) },
  }),
  {
    jars: { left: 'ice', right: 'poison' },
    rooms: { high: 'girl, pit', low: 'yeti' },
    guide: ['a'],
  },
);
