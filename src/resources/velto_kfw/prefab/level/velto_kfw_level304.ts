/*
 * Shows two identical balloon pictures, of which one bursts when stretched; item1 alone carries a
 * click, sending 1.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level304 } from '../../../../levels/velto_kfw_level304.ts';

export default level(
  velto_kfw_level304,
  {
    ask: '哪个是气球？',
    hint: '气球最怕什么？',
    answer: '用两根手指把它撑大，会“砰”一声爆掉的才是气球。',
    praise: '售后提醒：爆了不退。',
  },
  [thing('item1', [-210, 40], 'balloon', 320, { click: tap('onBtn', 1) }), thing('book', [170, 40], 'balloon', 320)],
);
