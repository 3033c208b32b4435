import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { dropLevel, MixLevel, type Release } from './forms/drop.ts';
import { text, thing } from './forms/scene.ts';

/** Why choose, if the choices can be added up? */
export class velto_kfw_level428 extends MixLevel {
  protected override readonly rightId = 9;
  protected override readonly grow = 0;
  protected override readonly ceiling = 350;

  protected override released({ item, i, tap, hits: [target] }: Release): void {
    this.clickMusic();
    if (tap) this.onBtn({ target: item }, this.isFinsh ? 9 : 1);
    else if (target !== undefined) this.merge(i, target);
  }

  private merge(i: number, target: number): void {
    this.bagArray[target].active = false;
    this.isFinsh = this.bagArray.filter(({ active }) => active).length === 1;
    const sum = this.isFinsh ? '超级巨有钱' : i === 2 || target === 2 ? '超有钱' : '很有钱';
    (this.bagArray[i].child(0)?.get(Label) as Label).string = sum;
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target, 200, -60);
  }
}

const choice = (i: number, y: number, words: string): NodeData =>
  thing(`item${i}`, [0, y], { draw: 'box' }, [400, 116], { children: [text('label', [0, 0], words, 52)] });

export default dropLevel(
  velto_kfw_level428,
  {
    ask: '选择题：你想多有钱？',
    hint: '谁说选项不能加在一起？',
    answer: '把三个选项拖到一起，合成一个，最后点它。',
    praise: '梦想还是要有的，万一合成了呢？',
  },
  [choice(1, 170, '有钱'), choice(2, -10, '有一些钱'), choice(3, -190, '巨有钱')],
  [thing('paper', [0, -10], { draw: 'box', fill: '#fff' }, [640, 660]), thing('pencil', [262, -290], 'pencil', 130)],
);
