/*
 * Puts a rectangle to the left of a circle, a layout that turning the phone upside down reverses.
 */
import { ORANGE } from '../../../../engine/look/shapes.ts';
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level315 } from '../../../../levels/velto_kfw_level315.ts';

/**
 * Neither shape has a click, since the phone's orientation is the answer.
 */
export default level(
  velto_kfw_level315,
  {
    ask: '把长方形放在圆形右边。',
    hint: '它俩不肯动，换你动。',
    answer: '把手机倒过来拿，左边就变成右边了。',
    praise: '搬家公司：这单我们接不了。',
  },
  [
    thing('rectangle', [-190, 0], { draw: 'box', fill: '#9be7c4', radius: 8 }, [200, 300]),
    thing('circle', [190, 0], { draw: 'circle', fill: ORANGE }, 260),
  ],
);
