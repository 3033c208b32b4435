import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, onScreen } from './forms/carry.ts';

export class velto_kfw_level339 extends AutoLevel {
  circleNode1 = node('mouse');
  circleNode2 = node('hole');
  touchNum = 0;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.circleNode1);
  }

  setUpTouch(mouse: Node): void {
    const home = mouse.position;
    carry(this, mouse, {
      step: onScreen,
      lifted: (tap) => {
        if (this.isEnd) return;
        if (tap) this.beat();
        else mouse.position = home;
      },
    });
  }

  private beat(): void {
    this.touchNum++;
    this.clickMusic();
    if (this.touchNum > 2) this.autoSolve();
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.circleNode1.active = false;
    this.circleNode2.active = true;
    this.onBtn({ target: this.circleNode1 }, 2);
  }
  protected override right(target: Node): void {
    this.playRightAction(this.node, { x: 25, y: target.y - 100 });
  }
}
