import { hidden, key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level834 } from '../../../../levels/velto_kfw_level834.ts';

export default level(
  velto_kfw_level834,
  {
    ask: '用一个大招，拯救这只怪兽！',
    hint: '拯救，不是打倒。',
    answer: '把三颗爱心合成一颗大的，飞到怪兽心里。',
    praise: '世界和平，从一颗爱心开始。',
  },
  [
    thing('hero', [-220, 60], 'man-superhero', 270, { click: tap('onBtn', 1) }),
    thing('monster', [210, 60], 'ogre', 270),
    hidden(thing('love', [210, 60], 'smiling-face-with-hearts', 250)),
    hidden(thing('flash', [20, 60], 'collision', 190)),
    hidden(text('loss', [210, 220], 'HP-1', 56, { text: { text: 'HP-1', size: 56, color: '#e63946' } })),
    ...[-220, 0, 220].map((x, i) => thing(`heart${i + 1}`, [x, 320], 'red-heart', 100)),
    key('attackBtn', [0, -290], '发动攻击', tap('onAttackBtn'), [340, 130], YELLOW),
  ],
);
