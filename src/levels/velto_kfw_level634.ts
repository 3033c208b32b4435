import { call, delay, moveBy, moveTo, repeatForever, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { clone } from '../engine/clone.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level634 extends DropLevel {
  fish = node();
  apple1 = node('half1');
  apple2 = node('half2');
  apple3 = node('half3');
  clickArr = [0, 0, 0];

  override onLoad(): void {
    super.onLoad();
    this.fish.run(
      repeatForever(spawn(moveBy(1, 10, -50), scaleTo(0.05, 1, 1)), spawn(moveBy(1, -10, 50), scaleTo(0.05, -1, 1))),
    );
  }

  /** The third press splits an apple; the bait sits in the middle one. */
  clickBtn(event: { target: Node }, data: string): void {
    const k = Number(data);
    if (this.isEnd) return;
    this.clickMusic();
    if (this.clickArr[k] > 3) return;
    this.clickArr[k]++;
    if (this.clickArr[k] !== 3) return;
    const apple = event.target;
    apple.active = false;
    this.half(apple, this.apple1, -1);
    this.half(apple, k === 1 ? this.apple3 : this.apple2, 1);
    if (k !== 1) return;
    const [bait] = this.bagArray;
    bait.zIndex = 99;
    bait.scale = 0;
    bait.active = true;
    bait.run(sequence(delay(0.5), scaleTo(0.2, 1)));
  }

  private half(apple: Node, template: Node, side: number): void {
    const half = (apple.parent as Node).addChild(clone(template));
    half.position = { x: apple.x + side * 30, y: apple.y };
    half.scale = 0;
    half.active = true;
    half.run(scaleTo(0.2, side, 1));
  }

  protected override released({ item, i, hits }: Release): void {
    if (!hits.length) return;
    if (this.solves(i, hits[0])) {
      const { x, y } = this.bagArray[this.last];
      this.isFinsh = true;
      item.run(moveTo(0.2, x, y));
    }
    this.onBtn({ target: item }, i);
  }

  protected override right(): void {
    const { x, y } = this.bagArray[this.last];
    const { fish } = this;
    fish.stopAllActions();
    fish.zIndex = 100;
    fish.run(scaleTo(0.1, 1));
    fish.run(
      sequence(
        moveTo(0.3, x - 20, y),
        call(() => {
          this.bagArray[0].active = false;
          this.tickBy({ x, y });
        }),
      ),
    );
  }
}
