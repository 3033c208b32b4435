import { Bubble } from '../../../../cbtx/game/Bubble.ts';
import { prefab, use } from '../../../../engine/scene-data.ts';

export default prefab({
  name: 'bubble',
  size: [206, 92],
  anchor: [0.1, 0],
  look: { draw: 'bubble', tail: 0.12 },
  parts: [use(Bubble)],
  children: [{ name: 'lblText', at: [82, 54], text: { text: '', size: 30 } }],
});
