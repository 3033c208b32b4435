import { call, delay, moveBy, moveTo, moveToX, place, repeatForever, sequence } from '../engine/actions.ts';
import { node, part } from '../engine/bindings.ts';
import { itemBox } from '../engine/boxes.ts';
import type { Point } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, onScreen } from './forms/carry.ts';

/** Whatever moves is blurred; the mountain stands still. */
export class velto_kfw_level325 extends AutoLevel {
  btnLabel = part(Label, 'btnLabel');
  sunNode = node('frame');
  mountainNode = node();
  duckNode = node();
  starNode = node();
  carNode = node();
  isPuse = false;
  photoPos: Point = { x: 0, y: 0 };
  protected override readonly pause = 1.5;

  override onLoad(): void {
    super.onLoad();
    this.setUpTouch(this.sunNode);
    cross(this.duckNode, 2);
    cross(this.starNode, 1);
    this.carNode.run(repeatForever(moveBy(0.05, 7, 0), moveBy(0.05, -7, 0)));
    this.photoPos = this.sunNode.position;
  }

  setUpTouch(frame: Node): void {
    carry(this, frame, {
      step: onScreen,
      moved: () => {
        this.isFinsh = itemBox(frame).has(this.mountainNode.position);
        return false;
      },
      lifted: (tap) => {
        if (tap) this.onBtn({ target: frame }, 2);
      },
    });
  }

  stopAnim(): void {
    if (this.isEnd) return;
    const moving = [this.duckNode, this.starNode, this.carNode];
    this.isPuse = !this.isPuse;
    this.btnLabel.string = this.isPuse ? '重试' : '拍照';
    if (this.isPuse) {
      for (const one of moving) one.pauseAllActions();
      this.onBtn({ target: this.sunNode }, 2);
    } else {
      for (const one of moving) one.resumeAllActions();
      this.sunNode.position = this.photoPos;
      this.isFinsh = false;
    }
  }

  protected override right(): void {
    this.eggOpenAniamtion();
  }
  eggOpenAniamtion(): void {
    const { x, y } = this.mountainNode;
    const tick = call(() => this.playRightAction(this.node, { x: x + 50, y: y - 10 }));
    this.sunNode.run(sequence(moveTo(0.3, x, y), delay(0.2), tick));
  }
}

/** Across the screen from right to left, again and again. */
function cross(figure: Node, seconds: number): void {
  const out = screen.width / 2 + figure.width;
  figure.run(repeatForever(place(out, figure.y), moveToX(seconds, -out)));
}
