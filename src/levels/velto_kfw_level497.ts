import { call, ease, moveByY, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { easeIn, easeOut } from '../engine/curves.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { onContact } from './forms/contact.ts';

export class velto_kfw_level497 extends AutoLevel {
  snailNode = node('snail');
  plankNode = node('plank');
  goBtnNode = node('goBtn');
  contentNode = node('content');
  speedNum = 5;
  downTime = 0.42;
  isStart = false;
  isRuning = false;
  isInit = false;
  snailPos: Point = { x: 0, y: 0 };
  plankPos: Point = { x: 0, y: 0 };
  /** One meeting was judged. */
  isCheck = false;

  override onLoad(): void {
    super.onLoad();
    this.snailPos = this.snailNode.position;
    this.plankPos = this.plankNode.position;
    this.contentNode.width = screen.width;
    this.contentNode.on('touch-start', () => this.jump());
    onContact(this.snailNode, ({ tag }) => this.bump(tag));
  }

  goBtn(): void {
    this.isStart = true;
    this.goBtnNode.active = false;
  }

  protected override tick(): void {
    if (!this.isEnd && this.isStart) this.plankNode.x -= this.speedNum;
  }

  private jump(): void {
    if (this.isEnd || this.isInit || this.isRuning) return;
    this.isRuning = true;
    this.playBtnSound();
    this.snailNode.run(
      sequence(
        ease(moveByY(this.downTime, 350), easeOut(2)),
        ease(moveByY(this.downTime, -350), easeIn(2)),
        call(() => {
          this.isRuning = false;
        }),
      ),
    );
  }

  /** The first thing it meets decides: the flag, or anything else. */
  private bump(tag: number): void {
    if (this.isCheck) return;
    this.isCheck = true;
    this.snailNode.stopAllActions();
    this.isStart = false;
    this.isFinsh = tag === 3;
    this.onBtn({ target: this.snailNode }, 2);
  }

  protected override right(target: Node = this.snailNode): void {
    this.tickBy(target, 25, -150);
  }
  protected override wrong(target?: Node): void {
    if (this.isInit) return;
    this.isInit = true;
    this.playWrongAction(this.node, target?.position);
  }
  override init(): void {
    this.snailNode.position = this.snailPos;
    this.plankNode.position = this.plankPos;
    this.goBtnNode.active = true;
    this.isCheck = false;
    this.isRuning = false;
    this.isInit = false;
  }
}
