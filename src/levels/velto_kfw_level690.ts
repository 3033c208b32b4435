import { call, fadeOut, moveBy, repeatForever, rotateBy, scaleTo, spawn } from '../engine/actions.ts';
import { clip, node, nodes } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { AutoLevel } from './forms/auto.ts';

/** The sun's light runs over two mirrors to the coffee. */
export class velto_kfw_level690 extends AutoLevel {
  bagArray = nodes('mirror');
  lightArray = nodes('beam');
  fume = node();
  shakeAudio = clip('velto_kfw_star');
  /** Eighths of a turn. */
  turns = [0, 0];
  isRuning = false;
  protected override readonly rightId = 0;
  protected override readonly crossRides = false;

  turn({ target }: { target: Node }, data: string): void {
    if (this.isEnd || this.isRuning) return;
    const i = Number(data);
    // A quick finger finds the last turn still under way.
    target.stopAllActions();
    target.rotation = this.turns[i] * 45;
    target.run(rotateBy(0.1, 45));
    this.turns[i] = (this.turns[i] + 1) % 8;
    this.clickMusic();
  }

  clickBtn(): void {
    if (this.isRuning || this.isEnd) return;
    this.isRuning = true;
    this.clickMusic();
    const [first, second, sun] = this.lightArray;
    const [a, b] = this.turns.map((eighths) => eighths * 45);
    const reached = a % 180 === 135;
    this.isFinsh = reached && b % 180 === 45;
    first.rotation = (180 + 2 * a) % 360;
    second.rotation = (90 + 2 * b) % 360;
    this.sound(this.shakeAudio);
    sun.run(scaleTo(0.4, 1));
    this.after(0.4, () => first.run(scaleTo(0.4, 1)));
    if (reached) this.after(0.8, () => second.run(scaleTo(0.4, 1)));
    this.after(reached ? 1.2 : 0.8, () => this.onBtn({ target: reached ? second : first }, 0));
  }

  protected override right(): void {
    const { fume } = this;
    const { y } = fume;
    const again = call(() => {
      fume.y = y;
      fume.opacity = 255;
    });
    fume.active = true;
    fume.run(repeatForever(spawn(moveBy(0.4, 0, 50), fadeOut(0.4)), again));
    this.playRightAction(this.node, { x: 265, y: -129 });
  }

  override init(): void {
    this.turns = [0, 0];
    for (const mirror of this.bagArray) {
      mirror.stopAllActions();
      mirror.rotation = 0;
    }
    for (const beam of this.lightArray) beam.scaleX = 0;
    this.isRuning = false;
  }
}
