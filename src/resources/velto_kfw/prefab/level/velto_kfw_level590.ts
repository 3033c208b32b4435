/*
 * Sets up a day scene that turns to night once the sun is pushed off the screen. Night parts are
 * present from the start but unseen: the dark backdrop and moon have opacity 0, and the cat is
 * hidden. The sun, item1, is the one node bound into bagArray.
 */
import { node } from '../../../../engine/bindings.ts';
import { group, hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level590 } from '../../../../levels/velto_kfw_level590.ts';

/**
 * List order is drawing order: blackBg comes first so it darkens behind the scene, and the wall
 * follows the cat so it covers the cat's feet.
 */
export default level(
  velto_kfw_level590,
  {
    ask: '寻找小猫咪！',
    hint: '猫是夜猫子，大白天不出门。',
    answer: '把太阳推出屏幕，天一黑，小猫就出来了。',
    praise: '小猫：天黑了，开工！',
  },
  [
    thing('blackBg', [0, -5], { draw: 'box', fill: '#1d1b4b', stroke: null, radius: 0 }, [2600, 830], { opacity: 0 }),
    thing('moon', [-500, 270], 'crescent-moon', 150, { opacity: 0 }),
    thing('item1', [150, 270], 'sun', 180),
    thing('house', [-190, -156], 'house', 300),
    hidden(thing('cat', [120, -15], 'black-cat', 170)),
    thing(
      'wall',
      [190, -180],
      {
        draw: 'path',
        view: [330, 200],
        fill: '#d98e73',
        d: 'M5 5L325 5L325 195L5 195ZM5 68L325 68M5 131L325 131M85 5L85 68M205 5L205 68M145 68L145 131M265 68L265 131M85 131L85 195M205 131L205 195',
      },
      [330, 200],
      { click: tap('onBtn', 1) },
    ),
    thing('ground', [0, -350], { draw: 'waves', fill: '#a8dba0', height: 6 }, [2600, 160]),
    group('snail', [-60, -300], [thing('pic', [0, 0], 'snail', 90, { scale: [-1, 1] })]),
  ],
  { bind: { bagArray: [node('item1')] } },
);
