import { blink, call, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { OptionLevel } from './forms/classic.ts';

/** The picture has a cross of its own, and the two kinds keep out of each other's way. */
export class velto_kfw_level169 extends OptionLevel {
  wrongNode1 = node('pictureWrong');
  lineNode = node('line');
  rightId = 6;

  playFalseAction(): void {
    if (!this.only1 || !this.only2) return;
    this.only2 = false;
    this.crossOut(this.wrongNode1, {
      after: () => {
        this.only2 = true;
      },
    });
  }

  protected override miss(index: number): void {
    this.only2 = false;
    super.miss(index);
  }
  override init(mark: Node, index: number): void {
    super.init(mark, index);
    this.only2 = true;
  }

  protected override solve(): void {
    this.only1 = false;
    this.lineNode.active = true;
    this.lineNode.run(
      sequence(
        blink(1, 3),
        call(() => this.playRightAction()),
      ),
    );
  }
}
