/*
 * Builds the scene for pass_34 from two plants and the spread result of sixAreas, which here
 * receives an exit as well as the food.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { sixAreas } from '../../../hdqyj/kit/sixAreas.ts';
import { exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { pass_34 } from '../../../hdqyj/pass/pass_34.ts';

export default level(
  pass_34,
  [
    plant('coral', [-200, 282], 84),
    plant('weed', [220, 282], 120),
    ...sixAreas(foodNode([-147, 125]), exit([186, -184])),
  ],
  { at: [14, 90] },
);
