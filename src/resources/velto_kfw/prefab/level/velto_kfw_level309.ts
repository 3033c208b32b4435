/*
 * Arranges a volcano scene in which dragging the sun into the crater sets off a hidden fire.
 */
import { hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level309 } from '../../../../levels/velto_kfw_level309.ts';

/**
 * The fire precedes the mountain, so once shown its lower part stays behind the summit.
 */
export default level(
  velto_kfw_level309,
  {
    ask: '让火山喷发。',
    hint: '火不够，借一点。',
    answer: '把太阳拖进火山口，热得它立马喷发。',
    praise: '后羿少射一个，就是留给你用的。',
  },
  [
    thing('cloud', [-220, 290], 'cloud', 190),
    thing('sun', [210, 290], 'sun', 180),
    thing('dryPlace', [0, -330], { draw: 'waves', fill: '#d9a066', height: 8 }, [760, 130]),
    hidden(thing('volcano', [0, 85], 'fire', 290)),
    thing('mountain', [0, -135], 'mount-fuji', 480),
  ],
);
