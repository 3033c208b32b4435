/*
 * Shows a freezing girl with three warm things as decoys, for a puzzle solved by rubbing her with
 * a finger. The same helper draws her cold and warm looks, so she keeps her size and place when
 * they are swapped.
 */
import type { Layer, Shape } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level522 } from '../../../../levels/velto_kfw_level522.ts';

/**
 * The girl is the first layer, so whatever is passed in lies over her.
 */
const girl = (...around: Layer[]): Shape => ({
  draw: 'layers',
  layers: [{ look: 'girl', size: [300, 300] }, ...around],
});

/**
 * item4 is the 300-wide area, with the larger 400-wide picture as its child, so the snowflakes may
 * stand outside it. The heart version is bound as clothesSpriteFrame. The sun starts at opacity 0,
 * present but unseen.
 */
export default dropLevel(
  velto_kfw_level522,
  {
    ask: '天太冷了，快让小美暖和起来！',
    hint: '手冷的时候，你会怎么做？',
    answer: '用手指在小美身上来回搓，摩擦生热。',
    praise: '物理老师：终于有人用上了。',
  },
  [
    thing('item1', [-230, -320], 'scarf', 170),
    thing('item2', [0, -320], 'hot-beverage', 170),
    thing('item3', [230, -320], 'fire', 170),
    {
      name: 'item4',
      at: [0, 60],
      size: [300, 300],
      children: [
        thing(
          'face',
          [0, 0],
          girl(
            { look: 'snowflake', size: [76, 76], at: [-105, 110] },
            { look: 'snowflake', size: [58, 58], at: [110, 130] },
            { look: 'snowflake', size: [64, 64], at: [135, -30] },
            { look: 'snowflake', size: [50, 50], at: [-135, -40] },
          ),
          400,
        ),
      ],
    },
  ],
  [thing('light', [0, 60], { draw: 'picture', name: 'sun', fill: '#ffd166' }, 620, { opacity: 0 })],
  { bind: { clothesSpriteFrame: girl({ look: 'red-heart', size: [70, 70], at: [125, 120] }) } },
);
