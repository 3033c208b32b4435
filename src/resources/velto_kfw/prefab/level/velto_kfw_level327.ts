/*
 * Shows four ducks and a question line that can be dragged, so that its place decides which duck
 * is above it.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level327 } from '../../../../levels/velto_kfw_level327.ts';

/**
 * The upper duck sends 2, the lower three send 1. With askY at 390 the question starts above them
 * all.
 */
export default level(
  velto_kfw_level327,
  {
    ask: '点击题目上方的鸭子。',
    hint: '题目自己也会动。',
    answer: '把题目这行字往下拖到鸭子下面，再点最上面那只鸭子。',
    praise: '出题人连夜把题目钉死了。',
  },
  [
    thing('pond', [0, -340], { draw: 'waves', fill: '#9bdcff', height: 12 }, [750, 170]),
    thing('duck', [0, 220], 'own/rubber-duck', 230, { click: tap('onBtn', 2) }),
    ...[-230, 0, 230].map((x, i) =>
      thing(`item${i + 1}`, [x, -310], 'own/rubber-duck', 190, { click: tap('onBtn', 1) }),
    ),
  ],
  { askY: 390 },
);
