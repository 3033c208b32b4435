/*
 * Sets a puzzle in which two fingers pull a cloud apart so that the sun burns a vampire.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level695 } from '../../../../levels/velto_kfw_level695.ts';

/**
 * The two clouds overlap in the middle and together span x = -200 to 200, wider than the sun at
 * 230. Their group has its own size, so item3 is one piece. The hidden flames are children of the
 * vampire and keep their place on him.
 */
export default dropLevel(
  velto_kfw_level695,
  {
    ask: '吸血鬼，救命！',
    hint: '他最怕见光。',
    answer: '两根手指把乌云左右拨开，太阳一出，吸血鬼就化了。',
    praise: '防晒霜他可买不起。',
  },
  [
    thing('item1', [-230, -340], 'garlic', 130),
    thing('item2', [230, -340], 'umbrella', 130),
    group('item3', [0, 280], [thing('cloudL', [-75, 0], 'cloud', 250), thing('cloudR', [75, 0], 'cloud', 250)], {
      size: [420, 210],
    }),
    thing('item4', [-150, -60], 'man-vampire', 270, {
      children: [hidden(thing('flame1', [-70, -60], 'fire', 110)), hidden(thing('flame2', [60, -70], 'fire', 130))],
    }),
    thing('item5', [170, -80], 'woman-frowning', 220),
  ],
  [
    thing('sun', [0, 290], 'sun', 230, { scale: [-1, 1] }),
    thing('blackBg', [0, 0], { draw: 'box', radius: 0, fill: '#221c3a', stroke: null }, [1100, 1700], { opacity: 110 }),
  ],
);
