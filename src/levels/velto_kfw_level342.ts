import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, meets, within } from './forms/carry.ts';

/** A painting is genuine if it says so. */
export class velto_kfw_level342 extends AutoLevel {
  sunNode = node('genuine');
  mountainNode = nodes('painting');
  mountainPos: { pos: Point; isIn: boolean }[] = [];

  override onLoad(): void {
    super.onLoad();
    this.mountainPos = this.mountainNode.map(({ position }) => ({ pos: position, isIn: false }));
    this.setUpTouch(this.sunNode);
  }

  setUpTouch(word: Node): void {
    carry(this, word, {
      step: within(),
      lifted: () => {
        this.mountainPos.forEach((record, i) => {
          record.isIn = meets(word, this.mountainNode[i]);
        });
        this.isFinsh = this.mountainPos.some(({ isIn }) => isIn);
      },
    });
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.mountainPos[1].isIn = true;
    this.onBtn({ target: this.mountainNode[1] }, 2);
  }
  protected override right(): void {
    this.eggOpenAniamtion();
  }
  eggOpenAniamtion(): void {
    const { x, y } = (this.mountainPos.find(({ isIn }) => isIn) ?? this.mountainPos[0]).pos;
    this.sunNode.run(
      sequence(
        moveTo(0.3, x, y),
        delay(0.2),
        call(() => this.tickBy({ x, y })),
      ),
    );
  }
}
