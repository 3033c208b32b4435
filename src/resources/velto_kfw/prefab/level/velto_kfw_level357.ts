/*
 * Lays out two sockets, a plug and a boy. The plug starts at x -170, under jack1, and the answer
 * pulls it down and pushes it up into jack2 at x 170.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { group, INK, level, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level357 } from '../../../../levels/velto_kfw_level357.ts';

/**
 * Both sockets are built here at y 190 and differ in name and x alone, so they look the same. The
 * slots sit at x -34 and 34, the same offsets as the plug's prongs; change them together.
 */
const jack = (name: string, x: number): NodeData =>
  thing(
    name,
    [x, 190],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', radius: 30 }, size: [190, 190] },
        { look: { draw: 'box', radius: 6, fill: INK }, size: [20, 54], at: [-34, 6] },
        { look: { draw: 'box', radius: 6, fill: INK }, size: [20, 54], at: [34, 6] },
      ],
    },
    190,
  );

/**
 * Parts of the plug are placed relative to the group at [-170, 60]. The head at y 90 therefore
 * lands at 150 and, being 70 high, reaches 185, past the socket's lower edge at 190 - 95 = 95, so
 * the plug looks inserted at the start.
 */
export default level(
  velto_kfw_level357,
  {
    ask: '帮助小明给插上电源。',
    hint: '这个插座没电，换一个。',
    answer: '先往下拔出来，再往上一推，插进旁边的插座。',
    praise: '电来了，小明的作业没借口了。',
  },
  [
    jack('jack1', -170),
    jack('jack2', 170),
    group(
      'plug',
      [-170, 60],
      [
        thing(
          'tail',
          [0, -172],
          {
            draw: 'line',
            points: [
              [0, 110],
              [-20, 30],
              [20, -40],
              [0, -110],
            ],
            round: true,
            line: 14,
          },
          [90, 230],
        ),
        thing(
          'head',
          [0, 90],
          {
            draw: 'layers',
            layers: [
              { look: { draw: 'box', radius: 4, fill: '#b4acbc' }, size: [18, 70], at: [-34, 0] },
              { look: { draw: 'box', radius: 4, fill: '#b4acbc' }, size: [18, 70], at: [34, 0] },
            ],
          },
          [100, 70],
        ),
        thing('body', [0, 0], { draw: 'box', radius: 26, fill: YELLOW }, [150, 130]),
      ],
      { size: [170, 320] },
    ),
    thing('boy', [210, -230], 'boy', 240),
  ],
);
