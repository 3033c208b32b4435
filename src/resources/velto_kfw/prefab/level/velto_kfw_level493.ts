/*
 * Puts two people on the near bank of a river with a canoe too small for both, for a puzzle solved
 * by pinching the canoe larger.
 */
import { BLUE, GREEN, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level493 } from '../../../../levels/velto_kfw_level493.ts';

/**
 * The river's top edge at y 100 lies under the bank, which spans 60 to 130, so no gap shows. The
 * taps tell the people apart by 0 and 1.
 */
export default level(
  velto_kfw_level493,
  {
    ask: '怎么让两个人都过河呢？',
    hint: '船太小？那就放大一点。',
    answer: '用两根手指把船放大，两个人就都坐得下了。',
    praise: '双指一撑，小船变游轮。',
  },
  [
    thing('river', [0, -170], { draw: 'box', fill: BLUE, stroke: null }, [1400, 540]),
    thing('bank', [0, 95], { draw: 'box', fill: GREEN, radius: 10 }, [1400, 70]),
    thing('shore', [0, -435], { draw: 'box', fill: GREEN, radius: 10 }, [1400, 50]),
    thing('man', [-110, 205], 'man-standing', 190, { click: tap('peopleBtn', 0) }),
    thing('woman', [110, 205], 'woman-standing', 190, { click: tap('peopleBtn', 1) }),
    thing('ship', [0, -150], 'canoe', 220),
  ],
);
