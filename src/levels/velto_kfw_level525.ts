import { fadeIn, fadeOut, moveByX, repeat } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { clone } from '../engine/clone.ts';
import type { Node } from '../engine/node.ts';
import { SpotsLevel } from './forms/find.ts';

export class velto_kfw_level525 extends SpotsLevel {
  redCircle = node('ring');
  rainNode = node('rain');
  rainworm = node('spot8');
  isRuning = false;
  protected override readonly all = 8;
  protected override readonly pause = 1;

  override clickBtn(event: { target: Node }, data: string): void {
    const known = this.finshNum;
    super.clickBtn(event, data);
    if (this.finshNum === known) return;
    const ring = event.target.addChild(clone(this.redCircle));
    ring.position = { x: 0, y: 0 };
    ring.active = true;
  }

  /** Rain brings the worm out. */
  rainBtn(): void {
    this.playBtnSound();
    this.rainNode.run(repeat(3, fadeIn(0.1), fadeOut(0.3)));
    if (this.isRuning) return;
    this.isRuning = true;
    this.rainworm.run(moveByX(0.5, -200));
  }

  protected override right(): void {
    this.playBtnSound();
    this.playRightAction(this.node, { x: 200, y: 180 });
  }
}
