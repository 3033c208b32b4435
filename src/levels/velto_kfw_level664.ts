import { part } from '../engine/bindings.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** From the second press on, another button lies on the blue one. */
export class velto_kfw_level664 extends DropLevel {
  titleLabel = part(Label, 'title');
  finshNum = 6;
  protected override readonly movers = ALL;
  protected override readonly tickAt = { x: 68, y: -238 };

  private count(left: number): void {
    this.finshNum = left;
    this.titleLabel.string = `按蓝色按钮${left}次！`;
  }

  clickBtn(event: { target: Node }): void {
    if (this.isEnd) return;
    this.count(this.finshNum - 1);
    if (this.finshNum === 4) this.bagArray[0].active = true;
    if (this.finshNum <= 0) {
      this.isFinsh = true;
      this.onBtn(event, 0);
    }
    this.clickMusic();
  }

  protected override released({ item, tap }: Release): void {
    if (tap) this.onBtn({ target: item }, 0);
    this.clickMusic();
  }

  override init(): void {
    this.count(6);
    this.bagArray[0].active = false;
    this.bagArray[0].position = this.initPos[0].pos;
  }
}
