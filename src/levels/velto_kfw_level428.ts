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
    const sum = this.isFinsh ? '超级巨快乐' : i === 2 || target === 2 ? '超快乐' : '很快乐';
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
    ask: '选择题：你想多快乐？',
    hint: '一个不够，就加起来。',
    answer: '把三个选项拖到一起，合成一个，最后点它。',
    praise: '快乐加快乐，得数还是快乐。',
  },
  [choice(1, 170, '快乐'), choice(2, -10, '有一点快乐'), choice(3, -190, '巨快乐')],
  [thing('paper', [0, -10], { draw: 'box', fill: '#fff' }, [640, 660])],
);
