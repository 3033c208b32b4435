import { Flicker } from '../../../../cbtx/game/Flicker.ts';
import { prefab, use } from '../../../../engine/scene-data.ts';

export default prefab({
  name: 'warning',
  children: [{ name: 'sign', at: [76, 52], size: [50, 50], look: 'warning', parts: [use(Flicker)] }],
});
