/*
 * Builds a scratch-card puzzle in which rubbing the coating off a bottle cap uncovers a car. The
 * cap lies over a second, losing cap at the same spot that starts at zero opacity.
 */
import { type Layer, ORANGE, type Shape } from '../../../../engine/look/shapes.ts';
import { group, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level314 } from '../../../../levels/velto_kfw_level314.ts';

/**
 * Distance from the cap's centre to its rim bumps, which reach 165 + 33 = 198 and so fit the 400
 * box.
 */
const R = 165;
const ring = (fill: string): Shape => ({
  draw: 'layers',
  layers: [
    ...Array.from({ length: 18 }, (_, i): Layer => {
      // Eighteen bumps, 20 degrees apart.
      const turn = (i / 18) * Math.PI * 2;
      return { look: { draw: 'circle', fill }, size: [66, 66], at: [Math.cos(turn) * R, Math.sin(turn) * R] };
    }),
    { look: { draw: 'circle', fill }, size: [340, 340] },
    { look: { draw: 'circle', fill: '#fffaf0' }, size: [280, 280] },
  ],
});

/**
 * Spacing of the coating grid; flakes are 1.9 times as wide, about 49, so neighbours overlap
 * without gaps.
 */
const STEP = 26;
/**
 * An 11 by 11 grid running from -130 to 130, trimmed to a disc: [104, 52] lies about 116 out and
 * stays, [104, 78] lies 130 out and goes. That leaves 69 flakes.
 */
const flakes = Array.from({ length: 121 }, (_, i): [number, number] => [
  ((i % 11) - 5) * STEP,
  (Math.floor(i / 11) - 5) * STEP,
]).filter(([x, y]) => Math.hypot(x, y) < 118);

export default level(
  velto_kfw_level314,
  {
    ask: '找到汽车。',
    hint: '开盖有奖，得刮。',
    answer: '用手指来回刮瓶盖上的银色涂层，头奖就是汽车。',
    praise: '恭喜喝出一辆车！就是有点费水。',
  },
  [
    thing('item1', [-230, 270], 'bicycle', 230, { click: tap('onBtn', 1) }),
    thing('item2', [-10, -50], ring('#c9ccd8'), 400, {
      opacity: 0,
      click: tap('scaleBtn', 1),
      children: [text('thanks', [0, 0], '谢谢惠顾', 54)],
    }),
    thing('item3', [230, 270], 'motor-scooter', 230, { click: tap('onBtn', 3) }),
    thing('bottleCap', [-10, -50], ring(ORANGE), 400, {
      children: [
        thing('prize', [0, 0], 'automobile', 200),
        group(
          'lid',
          [0, 0],
          [
            ...flakes.map((at, i) =>
              thing(`flake${i}`, at, { draw: 'circle', fill: '#b9bccb', stroke: null }, STEP * 1.9),
            ),
            text('scratch', [0, 0], '刮奖区', 56),
          ],
        ),
      ],
    }),
  ],
);
