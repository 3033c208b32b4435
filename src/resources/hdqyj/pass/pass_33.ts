/*
 * Builds the scene for pass_33 from two plants and the nodes sixAreas returns, spread into the
 * same list, with the food passed in.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { sixAreas } from '../../../hdqyj/kit/sixAreas.ts';
import { foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { pass_33 } from '../../../hdqyj/pass/pass_33.ts';

export default level(
  pass_33,
  [plant('weed', [-210, 282], 120), plant('coral', [230, 282], 84), ...sixAreas(foodNode([-147, 125]))],
  { at: [-16, 90] },
);
