import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level55 } from '../../../../levels/velto_kfw_level55.ts';

const apple = (name: string, at: readonly [number, number]) => thing(name, at, 'red-apple', 66);

export default counterLevel(
  velto_kfw_level55,
  {
    ask: '树上一共有几个苹果？',
    hint: '摇一摇，晃一晃。',
    answer: '摇晃手机，树叶里还会掉下 3 个，一共 6 个。',
    praise: '牛顿：早知道我也带手机了。',
  },
  [
    thing('tree', [0, 120], 'deciduous-tree', 560),
    apple('red1', [-110, 190]),
    apple('red2', [20, 270]),
    apple('red3', [120, 130]),
    ...(
      [
        [-60, 110],
        [40, 170],
        [100, 230],
      ] as const
    ).map((at, i) => hidden({ ...apple(`apple${i + 1}`, at), opacity: 0 })),
    { name: 'pos1', at: [-190, -130] },
    { name: 'pos2', at: [120, -130] },
    { name: 'pos3', at: [230, -130] },
  ],
);
