import type { Shape } from '../../../../engine/look/shapes.ts';
import { group, hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level247 } from '../../../../levels/velto_kfw_level247.ts';

const EGG: Shape = {
  draw: 'layers',
  layers: [
    {
      look: {
        draw: 'path',
        d: 'M50 4C76 4 96 46 96 78C96 106 76 126 50 126C24 126 4 106 4 78C4 46 24 4 50 4Z',
        view: [100, 130],
        fill: ['#ffe68a', '#f5b62e'],
      },
      size: [170, 220],
    },
    {
      look: { draw: 'circle', fill: 'rgba(255, 255, 255, 0.7)', stroke: null },
      size: [26, 50],
      at: [-40, 40],
      rotation: 25,
    },
  ],
};

export default level(
  velto_kfw_level247,
  {
    ask: '砸金蛋，中大奖！',
    hint: '一个一个砸，奖就溜了。',
    answer: '按住锤子，一口气划过三个金蛋，中间别松手。',
    praise: '主持人：下一位请温柔一点。',
  },
  [
    thing('stand', [0, 0], { draw: 'box', fill: '#d35a63', radius: 24 }, [700, 130]),
    ...[-230, 0, 230].map((x, i) =>
      group(
        `egg_root${i + 1}`,
        [x, 120],
        [thing('egg', [0, 0], EGG, [170, 220]), hidden(thing('coin', [0, 120], 'coin', 120))],
        {
          size: [150, 200],
        },
      ),
    ),
    thing('hammer', [0, -250], 'hammer', 210),
  ],
  { tick: [0, -160] },
);
