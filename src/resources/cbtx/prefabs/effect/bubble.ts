import { Bubble } from '../../../../cbtx/game/Bubble.ts';
import { prefab, use } from '../../../../engine/scene-data.ts';

export default prefab({
  name: 'bubble',
  size: [140, 80],
  anchor: [0.1, 0],
  look: { draw: 'bubble', tail: 0.12 },
  parts: [use(Bubble)],
  children: [{ name: 'lblText', at: [56, 47], text: { text: '', size: 29, width: 122 } }],
});
