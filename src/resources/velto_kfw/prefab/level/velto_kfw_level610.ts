/*
 * Sends a car along a road with a bomb and a rock in the way, so it has to brake, wait and clear
 * the path. One button serves for both driving and braking.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, hidden, key, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level610 } from '../../../../levels/velto_kfw_level610.ts';

/**
 * The white cross makes turning visible, as a plain disc would look the same at any angle. Both
 * wheels share one name, so a lookup by name cannot tell them apart.
 */
const wheel = (x: number): NodeData =>
  thing(
    'wheel',
    [x, -31],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'circle', fill: '#321b41', stroke: null }, size: [38, 38] },
        { look: { draw: 'box', fill: '#fff', stroke: null, radius: 2 }, size: [24, 6] },
        { look: { draw: 'box', fill: '#fff', stroke: null, radius: 2 }, size: [6, 24] },
      ],
    },
    38,
  );

/**
 * From left to right stand the car, bomb, rock and flag. The hidden blast shares the bomb's x of
 * -40.
 */
export default dropLevel(
  velto_kfw_level610,
  {
    ask: '帮助汽车到达终点。',
    hint: '开车别急，先刹一脚。',
    answer: '开动后马上刹车，等炸弹炸完，推走石头再开。',
    praise: '十次事故九次快，你是第十次。',
  },
  [
    group('car1', [-290, 12], [thing('body', [0, 0], 'own/car-blue', 130), wheel(-30), wheel(31)], { size: [130, 80] }),
    thing('rock', [110, 10], 'rock', 110),
    thing('boom1', [-40, 5], 'bomb', 90),
    hidden(thing('boom2', [-40, 20], 'collision', 170)),
    thing('guidepost', [290, 30], 'chequered-flag', 130),
  ],
  [
    thing('cloud', [-120, 290], 'cloud', 170),
    thing('ground', [0, -85], { draw: 'box', fill: '#8d8797', radius: 0 }, [1400, 90]),
    key('startBtn', [0, -290], '开车 / 刹车', tap('startBtn'), [340, 120], YELLOW),
  ],
);
