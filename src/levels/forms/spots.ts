import { node } from '../../engine/bindings.ts';
import type { Node } from '../../engine/node.ts';
import { AutoLevel } from './auto.ts';

/** Things hidden in a picture, barely seen until they are tapped; all of them solve. */
export abstract class SpotsLevel extends AutoLevel {
  pic = node('pic');
  finshNum = 0;
  finshArr: number[] = [];
  protected override readonly pause: number = 1.5;
  protected readonly all: number = 1;

  clickBtn(event: { target: Node }, data: string): void {
    this.clickMusic();
    const i = Number(data);
    if (this.finshArr[i] || this.isEnd) return;
    this.finshArr[i] = 1;
    this.finshNum++;
    event.target.opacity = 255;
    if (this.finshNum < this.all) return;
    this.isFinsh = true;
    this.onBtn({ target: this.pic }, this.rightId);
  }
}
