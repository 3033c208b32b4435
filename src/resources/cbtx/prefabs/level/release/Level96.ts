import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-102, 375], deep: [-110, -290] },
    rooms: { west: [-204, 40], centre: [0, 40], highEast: [204, 337], lowEast: [180, -290] },
    pipes: [
      ['left', [-102, 160]],
      [[140, 75], 'lowEast'],
      ['highEast', [225, 100], 'lowEast'],
      ['deep', 'lowEast'],
    ],
    pins: { a: pull('left', [-102, 265]), b: pull('up', [35, -290], { length: 100 }) },
    dynamite: [[-102, 180]],
    ice: [[140, 40]],
  }),
  {
    jars: { left: 'fire', deep: 'poison' },
    rooms: { west: 'ogre', centre: 'slime', highEast: 'bat, torch', lowEast: 'girl, pit' },
    guide: ['b', 'highEast', 'a'],
  },
);
