import { BoxCollider } from '../../../../engine/colliders.ts';
import { Mask } from '../../../../engine/mask.ts';
import { type NodeData, use } from '../../../../engine/scene-data.ts';
import { GREEN, group, key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level467 } from '../../../../levels/velto_kfw_level467.ts';

const [FIRST, GAP] = [-60, 150];
const SIDES = [0, 1, 1, 0, 0, 1, 1, 1, 0, 0, 1, 1, 1];
const TOP = FIRST + 12 * GAP;

/** The bird sits where the branch has its place, a little above the wood. */
const branch = (side: number, i: number): NodeData => {
  const way = side ? 1 : -1;
  const last = i === 12;
  return {
    name: `stair${i + 1}`,
    at: [way * 170, FIRST + i * GAP],
    size: [180, 100],
    parts: [use(BoxCollider, { width: 150, height: 80 })],
    children: last
      ? [
          thing('wood', [-50, -72], { draw: 'box', fill: '#8a5a3c', radius: 12 }, [240, 34]),
          thing('nest', [0, -30], 'own/nest', [200, 94]),
        ]
      : [
          thing(
            'wood',
            [-way * 30, -56],
            { draw: 'box', fill: i === 11 ? '#b9a58f' : '#a8743f', radius: 12 },
            [230, 30],
          ),
          ...(i === 11 ? [] : [thing('leaf', [way * 90, -40], 'leaf-fluttering-in-wind', 70)]),
        ],
  };
};

export default level(
  velto_kfw_level467,
  {
    ask: '帮助小鸟回巢。',
    hint: '快到家时，亲手送它一程。',
    answer: '左右左右按着爬，最后一截是枯枝，直接把小鸟拖进窝里。',
    praise: '小鸟：等等，我有翅膀，我爬什么树？',
  },
  [
    {
      name: 'MaskNode',
      at: [0, -20],
      size: [1400, 880],
      parts: [use(Mask)],
      children: [
        group(
          'tree',
          [0, 20],
          [
            thing('crown', [0, TOP + 190], { draw: 'circle', fill: '#44911b' }, [640, 260]),
            thing('trunk', [0, (TOP - 260) / 2], { draw: 'box', fill: '#8a5a3c', radius: 20 }, [110, TOP + 420]),
            thing('ground', [0, -340], { draw: 'box', fill: GREEN, radius: 8 }, [1400, 220]),
            ...SIDES.map(branch),
          ],
        ),
      ],
    },
    thing('bird', [-170, -185], 'bird', 110, { parts: [use(BoxCollider, { width: 60, height: 70 })] }),
    key('left', [-170, -375], '左', tap('directionBtn', 0), [230, 104], YELLOW),
    key('rightKey', [170, -375], '右', tap('directionBtn', 1), [230, 104], YELLOW),
  ],
);
