/*
 * Shows three fruits and a carrot to be picked in order of size and then confirmed with a button.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { badges, GREEN, key, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level150 } from '../../../../levels/velto_kfw_level150.ts';

/**
 * The number is both the tap value and the suffix of an empty marker 160 below the picture. It
 * follows real size: cherry 1, apple 2, watermelon 3, with the carrot outside the order as 4.
 */
const fruit = (name: string, data: number, x: number, look: string, size: number): NodeData[] => [
  thing(name, [x, 100], look, size, { click: tap('onBtn', data) }),
  { name: `pos${data}`, at: [x, -60] },
];

export default level(
  velto_kfw_level150,
  {
    ask: '从小到大，选出水果，再按确定。',
    hint: '混进来一个蔬菜。',
    answer: '樱桃、苹果、西瓜。胡萝卜是蔬菜，别选它。',
    praise: '水果沙拉已上桌，胡萝卜去了隔壁。',
  },
  [
    ...fruit('watermelon', 3, -255, 'watermelon', 200),
    ...fruit('carrot', 4, -75, 'carrot', 130),
    ...fruit('cherry', 1, 90, 'cherries', 100),
    ...fruit('apple', 2, 255, 'red-apple', 150),
    ...badges(4),
    key('okBtn', [0, -260], '确定', tap('onOKBtn'), [240, 100], GREEN),
  ],
);
