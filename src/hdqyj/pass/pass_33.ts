import { level } from '../kit/level.ts';
import { sixAreas } from '../kit/sixAreas.ts';
import { foodNode, plant } from '../kit/things.ts';
import { SixAreas } from '../SixAreas.ts';

export class pass_33 extends SixAreas {
  protected override readonly goal = 5;
}

export default level(
  pass_33,
  [plant('weed', [-210, 282], 120), plant('coral', [230, 282], 84), ...sixAreas(foodNode([-147, 125]))],
  { at: [-16, 90] },
);
