import type { NodeData } from '../../../../engine/scene-data.ts';
import { GREEN, key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level114 } from '../../../../levels/velto_kfw_level114.ts';

const at = (i: number) => [-150 + (i % 4) * 116, 270 - Math.floor(i / 4) * 116] as const;
const window = (i: number): NodeData[] => [
  thing(`btn${i + 1}`, at(i), { draw: 'box', radius: 8, fill: '#4a4257' }, 96, { click: tap('onBtn', i + 1) }),
  thing(`c${i + 1}`, at(i), { draw: 'box', radius: 8, fill: YELLOW }, 96, { hidden: i < 12 }),
];
const count = (name: string, spot: readonly [number, number], number: number) => text(name, spot, String(number), 56);

export default level(
  velto_kfw_level114,
  {
    ask: '旁边的数字，是亮灯的窗户数。\n把灯开对，再按确定。',
    hint: '没灯的那层，先别管。',
    answer: '点亮第一排左边两扇，再点亮第三排最右边一扇。',
    praise: '整栋楼亮了，电费记你账上。',
  },
  [
    thing('img', [24, 96], { draw: 'box', radius: 10, fill: '#c98b56' }, [490, 490]),
    ...Array.from({ length: 16 }, (_, i) => window(i)).flat(),
    ...[2, 0, 1, 4].map((number, i) => count(`row${i}`, [-268, 270 - i * 116], number)),
    ...[2, 2, 1, 2].map((number, i) => count(`column${i}`, [-150 + i * 116, -188], number)),
    key('okBtn', [0, -320], '确定', tap('onOkBtn'), [240, 96], GREEN),
  ],
);
