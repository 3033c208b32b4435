import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level649 } from '../../../../levels/velto_kfw_level649.ts';

export default level(
  velto_kfw_level649,
  {
    ask: '让宝宝停止哭泣吧！',
    hint: '眼泪总是往下流的……',
    answer: '把手机倒过来，眼泪流回去，宝宝就不哭了。',
    praise: '宝宝：等等，我刚才哭到哪儿了？',
  },
  [
    ...[-62, 62, -50].map((x, i) => thing(`tear${i + 1}`, [x, 90], 'droplet', 64)),
    thing('baby', [0, 160], 'own/baby-crying', 380),
    thing('item2', [-270, -300], 'baby-bottle', 140, { click: tap('onBtn', 1) }),
  ],
);
