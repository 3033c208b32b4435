import { prefab } from '../../../../engine/scene-data.ts';
import { newGame2OpenNode } from '../../../../script/ui/panel/newGame2OpenNode.ts';
import * as kit from '../../../kit.ts';
import { openPopup } from './open-popup.ts';

export default prefab(
  openPopup('newGame2OpenNode', newGame2OpenNode, {
    title: '炽冰脱险',
    fill: '#6d5a52',
    icon: kit.thing('iconNode', [0, 30], 'girl', 230),
    view: {
      name: 'cave',
      size: [460, 460],
      look: { draw: 'box', fill: ['#6d5a52', '#4a3a36'], stroke: null, radius: 34 },
      children: [
        kit.thing('fire', [-150, -150], 'fire', 120),
        kit.thing('ice', [150, -150], 'ice', 120),
        kit.thing('snow', [150, 150], 'snowflake', 80),
      ],
    },
  }),
);
