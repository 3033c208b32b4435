import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { ALL, DropLevel, dropLevel, type Release } from './forms/drop.ts';
import { thing } from './forms/scene.ts';

/** No green among the paints: two of them make it. */
export class velto_kfw_level426 extends DropLevel {
  greenSprireFrame: Look = { draw: 'circle', fill: '#3fae49' };
  protected override readonly rightId = 9;
  protected override readonly grow = 0.1;
  protected override readonly ceiling = 350;
  protected override readonly recordFollows = false;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  protected override released({ item, i, hits: [target] }: Release): void {
    this.clickMusic();
    if (target === undefined) this.slideHome(i);
    else if (i && target) {
      this.isFinsh = true;
      this.bagArray[target].active = false;
      this.relook(item, this.greenSprireFrame);
      this.onBtn({ target: item }, 9);
    } else {
      this.onBtn({ target: item }, i);
      this.after(0.5, () => this.slideHome(i));
    }
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target);
  }
}

const paint = (i: number, x: number, y: number, fill: string): NodeData =>
  thing(`item${i}`, [x, y], { draw: 'circle', fill }, 200);

export default dropLevel(
  velto_kfw_level426,
  {
    ask: '绿色在哪里？',
    hint: '没有现成的？调一个。',
    answer: '把蓝色拖到黄色上，一混合就是绿色。',
    praise: '美术老师：这个学生我要了。',
  },
  [paint(1, 0, 230, '#f8312f'), paint(2, -200, -40, '#ffd23f'), paint(3, 200, -40, '#2f8fe6')],
  [thing('brush', [0, -300], 'paintbrush', 150)],
);
