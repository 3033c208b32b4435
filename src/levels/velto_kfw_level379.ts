import { nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { level, thing } from './forms/scene.ts';
import { PushOutLevel } from './sets/away.ts';

export class velto_kfw_level379 extends PushOutLevel {
  bagArray = nodes('item');
  private readonly homes: Point[] = [];
  protected override readonly tickAt = { x: 220, y: -200 };

  /** Two people and two doughnuts are left, whoever goes. */
  protected override exits(i: number): boolean {
    return i > 1;
  }
  override setUpTouch(item: Node, i: number): void {
    this.homes.push(item.position);
    super.setUpTouch(item, i);
  }
  protected dropped(item: Node, i: number, tap: boolean): void {
    if (i > 1 && !tap) {
      this.clickMusic();
      return;
    }
    this.onBtn({ target: item }, i);
    this.after(0.5, () => {
      if (i < 2) item.position = this.homes[i];
    });
  }
}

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

export default level(
  velto_kfw_level379,
  {
    ask: '小王买回来两个甜甜圈，\n三个人要怎么分？',
    hint: '甜甜圈不能变多，人可以变少。',
    answer: '把一个人拖出屏幕，剩下两个人一人一个。',
    praise: '出门的那位，转角捡到了一盒蛋糕。',
  },
  [
    thing('item1', [-110, 190], 'doughnut', 180),
    thing('item2', [110, 190], 'doughnut', 180),
    person(3, -235, 'girl', '美女'),
    person(4, 0, 'man', '小王'),
    person(5, 235, 'boy', '小明'),
  ],
);
