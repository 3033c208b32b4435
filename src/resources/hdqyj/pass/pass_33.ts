import { level } from '../../../hdqyj/kit/level.ts';
import { sixAreas } from '../../../hdqyj/kit/sixAreas.ts';
import { foodNode, hand, plant, wish } from '../../../hdqyj/kit/things.ts';
import { pass_33 } from '../../../hdqyj/pass/pass_33.ts';

export default level(
  pass_33,
  [
    plant('weed', [-210, 282], 120),
    plant('coral', [230, 282], 84),
    ...sixAreas(foodNode([-147, 125])),
    hand('figer', [-147, 110]),
    { ...wish('foodImage', [188, 125]), hidden: true },
  ],
  { at: [-16, 90] },
);
