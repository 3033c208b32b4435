import { Bubble } from '../../../../cbtx/game/Bubble.ts';
import { prefab, use } from '../../../../engine/scene-data.ts';

/** A bubble with a long tail, so that the words stand over the flame of a torch. */
const CLOUD = 'M32 4H98Q126 4 126 32V72Q126 100 98 100H54L14 166L28 100Q4 98 4 72V32Q4 4 32 4Z';

export default prefab({
  name: 'bubble',
  size: [130, 170],
  anchor: [0.1, 0],
  look: { draw: 'path', d: CLOUD, view: [130, 170], fill: '#fff' },
  parts: [use(Bubble)],
  children: [{ name: 'lblText', at: [52, 118], text: { text: '', size: 30 } }],
});
