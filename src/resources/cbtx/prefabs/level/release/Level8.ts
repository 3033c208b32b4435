import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-180, 375], right: [180, 375] },
    rooms: { highWest: [-180, 70], highEast: [180, 70], lowWest: [-180, -292], lowEast: [180, -292] },
    pipes: [
      ['left', 'highWest'],
      ['highWest', 'lowWest'],
      ['right', 'highEast'],
      ['highEast', 'lowEast'],
    ],
    pins: {
      a: pull('left', [-180, 240]),
      b: pull('right', [180, 240]),
      c: pull('left', [-180, -115]),
      d: pull('right', [180, -115]),
    },
  }),
  {
    jars: { left: 'fire', right: 'half ice' },
    rooms: { highWest: 'ogre', highEast: 'bat', lowWest: 'girl', lowEast: 'slime' },
    guide: ['a', 'd', 'b'],
  },
);
