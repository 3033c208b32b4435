import type { NodeData } from '../engine/scene-data.ts';
import { TapOrderLevel } from './forms/order.ts';
import { badges, level, option } from './forms/scene.ts';

export class velto_kfw_level35 extends TapOrderLevel {}

const picture = (data: number, x: number, look: string): NodeData[] => [
  option(`btn${data}`, [x, 20], look, data, '', { size: [222, 240] }),
  { name: `pos${data}`, at: [x, -160] },
];

export default level(
  velto_kfw_level35,
  {
    ask: '找出规律，从小到大依次点击。',
    hint: '它们用英语怎么说？',
    answer: '苹果 apple、书 book、猫 cat，照 A、B、C 依次点。',
    praise: '英语老师感动得说不出中文。',
  },
  [...picture(1, 0, 'red-apple'), ...picture(2, 242, 'green-book'), ...picture(3, -242, 'cat-face'), ...badges(3)],
  { tick: [0, -290] },
);
