import { prefab } from '../../../../engine/scene-data.ts';
import * as kit from '../../../kit.ts';

export default prefab({
  name: 'velto_kfw_tip217',
  size: [660, 520],
  children: [
    kit.text('owl', [0, 60], '猫头鹰', 150),
    kit.thing('ring', [-138, 60], { draw: 'ring' }, [190, 210]),
    kit.thing('cat', [-138, -130], 'cat-face', 150),
  ],
});
