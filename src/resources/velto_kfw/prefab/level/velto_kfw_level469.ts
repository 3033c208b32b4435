import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level469 } from '../../../../levels/velto_kfw_level469.ts';

export default counterLevel(
  velto_kfw_level469,
  {
    ask: '把这个圆分成8等分，\n最少需要几刀呢？',
    hint: '下刀之前，可以先折一折。',
    answer: '1 刀。先对折几次叠成一小片，一刀下去就是 8 份。',
    praise: '披萨店老板：求你别折我的披萨！',
  },
  [thing('fish', [0, 105], { draw: 'circle', fill: YELLOW }, 400, { click: tap('clickMusic', 1) })],
);
