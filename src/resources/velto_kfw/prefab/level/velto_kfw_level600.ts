/*
 * Asks for a zebra to be dragged onto the road so that the monkey has a crossing.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level600 } from '../../../../levels/velto_kfw_level600.ts';

/**
 * The empty gap group has the road's centre height, 35, and its full height of 200, and lies
 * between the two cars. The twelve dashes are centred by the 5.5: index 0 lands at -660 and index
 * 11 at 660.
 */
export default dropLevel(
  velto_kfw_level600,
  {
    ask: '帮助猴子过马路！',
    hint: '过马路，要走什么线？',
    answer: '没有斑马线，就请斑马往马路上一站。',
    praise: '交警：这匹马，编制给它解决了！',
  },
  [
    thing('zebra', [220, 290], 'zebra', 190),
    group('monkey', [-190, 280], [thing('pic', [0, 0], 'monkey', 170)], { size: [170, 170] }),
    group('gap', [0, 35], [], { size: [240, 200] }),
  ],
  [
    thing('road', [0, 35], { draw: 'box', fill: '#8d8797', radius: 0 }, [1400, 200]),
    ...Array.from({ length: 12 }, (_, i) =>
      thing(`dash${i}`, [(i - 5.5) * 120, 35], { draw: 'box', fill: '#fff', stroke: null, radius: 2 }, [64, 12]),
    ),
    thing('car1', [-280, 45], 'automobile', 170),
    thing('car2', [290, 45], 'taxi', 170),
    thing('food', [-70, -300], 'banana', 130),
    thing('tree', [200, -250], 'palm-tree', 250, { click: tap('clickMusic') }),
  ],
);
