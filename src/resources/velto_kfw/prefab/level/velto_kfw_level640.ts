import { node } from '../../../../engine/bindings.ts';
import { group, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level640 } from '../../../../levels/velto_kfw_level640.ts';

export default level(
  velto_kfw_level640,
  {
    ask: '如何让花朵绽放？',
    hint: '它缺的不是水，是光。',
    answer: '两根手指左右拨开乌云，太阳出来，花就开了。',
    praise: '拨云见日，你就是那阵风。',
  },
  [
    thing('sun', [0, 250], 'sun', 240),
    group(
      'cloud',
      [0, 240],
      [-80, 80].map((x, i) => thing(`half${i + 1}`, [x, 0], { draw: 'picture', name: 'cloud', fill: '#8f8aa8' }, 260)),
      {
        size: [430, 220],
      },
    ),
    thing('ground', [0, -350], { draw: 'waves', fill: '#d9a066', height: 8 }, [1400, 130]),
    thing('item2', [-240, -210], 'bucket', 150, { click: tap('onBtn', 1) }),
    thing('flower', [40, -210], 'seedling', 190),
  ],
  { bind: { bagArray: [node('cloud')] } },
);
