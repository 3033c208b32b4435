import { BLUE, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level546 } from '../../../../levels/velto_kfw_level546.ts';

export default level(
  velto_kfw_level546,
  {
    ask: '套住小黄鸭！',
    hint: '别碰鸭子，它会飞。',
    answer: '别去碰鸭子，拖着圈圈套上去。',
    praise: '老板，这只鸭我带走了。',
  },
  [
    thing('pond', [0, 40], { draw: 'circle', fill: BLUE }, [620, 300]),
    thing('target1', [60, 80], 'own/rubber-duck', 190, { click: tap('clickBtn') }),
    thing('piece', [0, -290], { draw: 'circle', fill: null, stroke: '#e63946', line: 22 }, 200),
  ],
);
