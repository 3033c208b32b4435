import { node } from '../engine/bindings.ts';
import { person } from './forms/people.ts';
import { counter } from './forms/places.ts';
import { WearLevel } from './forms/rub.ts';
import { level, tap, thing } from './forms/scene.ts';
import { tiles } from './forms/scenery.ts';

export class velto_kfw_level405 extends WearLevel {
  override pointNode = node('cloud');
  protected readonly wear = 3;
}

const STENCH = '#a3c14a';

export default level(
  velto_kfw_level405,
  {
    ask: '帮他去除口臭！',
    hint: '看得见的臭气，就擦得掉。',
    answer: '用手指来回擦那团绿色的臭气，一直擦到没有。',
    praise: '大蒜：看我干什么，我昨天不在家。',
  },
  [
    { ...person('item1', [110, -97], 'man', 830, { mood: 'sad' }), click: tap('onBtn', 1) },
    tiles(-230),
    { ...counter(-230, '#f0d9b5'), blocks: true },
    thing('garlic', [270, -325], 'garlic', 130),
    thing('bun', [130, -335], 'onion', 120),
    thing(
      'cloud',
      [-120, -70],
      {
        draw: 'layers',
        pen: false,
        layers: [
          { look: { draw: 'picture', name: 'cloud', fill: STENCH }, size: [280, 280], at: [-25, -8] },
          { look: { draw: 'circle', fill: STENCH, stroke: null }, size: [44, 40], at: [138, 54] },
          { look: 'face-with-spiral-eyes', size: [90, 90], at: [-42, -22] },
        ],
      },
      [330, 250],
    ),
  ],
  { tick: [-180, 150] },
);
