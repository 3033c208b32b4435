import { prefab } from '../../../../engine/scene-data.ts';
import * as kit from '../../../kit.ts';

export default prefab({
  name: 'velto_kfw_tip5',
  size: [600, 460],
  children: [
    kit.picture('sea', [0, 44], { draw: 'box', fill: '#bfe9f7', radius: 30 }, [520, 340]),
    kit.picture('octopus', [-40, 30], 'octopus', 220),
    kit.words('dream', [130, 130], 'Z z z', 60, { ink: kit.TEAL, rotation: -12 }),
    kit.picture('bubble1', [60, 80], { draw: 'circle', fill: '#fff', line: 4 }, 26),
    kit.picture('bubble2', [82, 108], { draw: 'circle', fill: '#fff', line: 4 }, 36),
    kit.words('line', [0, -176], '游得最慢的，根本没在游', 44),
  ],
});
