/*
 * Shows a single diamond that reads as a triangle once half of it is pushed off the screen.
 */
import { level, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level298 } from '../../../../levels/velto_kfw_level298.ts';

/**
 * The corners reach 160 from the centre, 320 across, inside a 330 box.
 */
export default level(
  velto_kfw_level298,
  {
    ask: '找出三角形。',
    hint: '少看一半，会怎样？',
    answer: '把菱形推到屏幕边上，只露一半就是三角形，再点它。',
    praise: '几何老师：我怎么没想到！',
  },
  [
    thing(
      'shape',
      [0, -20],
      {
        draw: 'polygon',
        fill: YELLOW,
        points: [
          [0, 160],
          [160, 0],
          [0, -160],
          [-160, 0],
        ],
      },
      330,
    ),
  ],
);
