import { level } from '../kit/level.ts';
import { sixAreas } from '../kit/sixAreas.ts';
import { exit, foodNode, plant } from '../kit/things.ts';
import { SixAreas } from '../SixAreas.ts';

export class pass_34 extends SixAreas {
  protected override readonly goal = 3;
}

export default level(
  pass_34,
  [
    plant('coral', [-200, 282], 84),
    plant('weed', [220, 282], 120),
    ...sixAreas(foodNode([-147, 125]), exit([186, -184])),
  ],
  { at: [-16, 90] },
);
