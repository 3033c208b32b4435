import { call, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';

/** Every box but the chosen one is black; the word itself fills the last. */
export class velto_kfw_level605 extends DropLevel {
  layoutContent = node('layout');
  boxSpriteFrame: Look[] = [
    { draw: 'box', radius: 6 },
    { draw: 'box', radius: 6, fill: '#3b2f2f' },
  ];
  nowNum = -1;

  clickBtn(_event: unknown, data: string): void {
    const k = Number(data);
    this.clickMusic();
    if (k === this.nowNum) return;
    const paint = (box: Node, chosen: boolean) => {
      this.relook(box, this.boxSpriteFrame[chosen ? 0 : 1]);
    };
    this.layoutContent.children.forEach((box, i) => {
      paint(box, i === k);
    });
    this.mountainPos[this.last].pos = (this.layoutContent.child(k) as Node).position;
    this.nowNum = k;
  }

  protected override right(piece: Node = this.bagArray[0]): void {
    const { pos } = this.mountainPos[this.last];
    piece.run(
      sequence(
        moveTo(0.1, pos.x, pos.y),
        call(() => this.tickBy(pos)),
      ),
    );
  }
}
