import { call, fadeOut, moveBy, moveTo, repeatForever, sequence } from '../engine/actions.ts';
import { clip, node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, onScreen } from './forms/carry.ts';

export class velto_kfw_level309 extends AutoLevel {
  sunNode = node();
  cloudNode = node();
  dryPlaceNode = node();
  volcanoNode = node();
  mountainNode = node();
  boomAudio = clip('velto_kfw_boom');
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.cloudNode, 1);
    this.setUpTouch(this.sunNode, 2);
    this.setUpTouch(this.dryPlaceNode, 3);
  }

  setUpTouch(item: Node, mode: number): void {
    const home = item.position;
    const { x, y } = this.mountainNode;
    let back = false;
    carry(this, item, {
      step: onScreen,
      moved: () => {
        const over = Math.abs(item.x - x) < item.width / 2 + 100 && Math.abs(item.y - y) < item.height / 2 + 100;
        if (!over || mode === 3) return;
        this.isMoving = false;
        if (mode === 2) this.autoSolve();
        else {
          back = true;
          this.onBtn({ target: item }, 1);
        }
      },
      lifted: (tap) => {
        if (tap) this.onBtn({ target: item }, mode);
        if (back) item.position = home;
        back = false;
      },
    });
  }

  protected override right(): void {
    this.eggOpenAniamtion();
  }

  eggOpenAniamtion(): void {
    this.sunNode.run(
      sequence(
        moveTo(0.3, 10, -50),
        fadeOut(0.2),
        call(() => {
          this.volcanoNode.active = true;
          this.sound(this.boomAudio);
          for (const shaken of [this.volcanoNode, this.mountainNode, this.dryPlaceNode]) {
            shaken.run(repeatForever(moveBy(0.1, 0, 10), moveBy(0.1, 0, -10)));
          }
          this.playRightAction(this.mountainNode.parent as Node, { x: 225, y: -110 });
        }),
      ),
    );
  }
}
