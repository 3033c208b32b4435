import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [-102, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', [-102, -125]],
      ['right', 'lowEast'],
      [[204, 60], [-204, 60], 'lowWest'],
      [[0, 60], 'low'],
    ],
    pins: { a: pull('left', [-102, 230]), b: pull('right', [204, 230]) },
    dynamite: [[-102, -110]],
    bridges: [[-102, 60]],
  }),
  {
    jars: { middle: 'fire', right: 'ice' },
    rooms: { lowWest: 'girl as yeti, umbrella', low: 'ogre', lowEast: 'girl, pit' },
    guide: ['lowEast', 'b'],
  },
);
