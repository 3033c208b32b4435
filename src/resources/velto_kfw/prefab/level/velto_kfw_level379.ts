/*
 * Shows two doughnuts above three people; the answer drags the boy off the screen so that one
 * doughnut each remains.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level379 } from '../../../../levels/velto_kfw_level379.ts';

/**
 * Puts face and caption into one thing, so they move together when a person is dragged.
 */
const person = (i: number, x: number, look: string, name: string): NodeData =>
  thing(
    `item${i}`,
    [x, -130],
    {
      draw: 'layers',
      layers: [
        { look, size: [210, 210], at: [0, 30] },
        { look: { draw: 'text', lines: [name], size: 44 }, size: [200, 60], at: [0, -110] },
      ],
    },
    [220, 280],
  );

/**
 * Numbering runs on from the doughnuts, item1 and item2, so people start at 3 to keep names
 * distinct.
 */
export default level(
  velto_kfw_level379,
  {
    ask: '小王买回来两个甜甜圈，\n三个人要怎么分？',
    hint: '甜甜圈不能变多，人可以变少。',
    answer: '把小明拖出屏幕，剩下两个人一人一个。',
    praise: '小明出门就捡到了一盒蛋糕。',
  },
  [
    thing('item1', [-110, 190], 'doughnut', 180),
    thing('item2', [110, 190], 'doughnut', 180),
    person(3, -235, 'girl', '美女'),
    person(4, 0, 'man', '小王'),
    person(5, 235, 'boy', '小明'),
  ],
);
