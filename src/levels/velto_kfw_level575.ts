import { fadeTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

const shirts: Look[] = ['man-standing', 'person-standing'].map((name, i) => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: i ? '#ffd9c2' : '#cdeaff' }, size: [150, 150] },
    { look: name, size: [136, 136] },
  ],
}));

/** A queue that clears like a game of three in a line. */
export class velto_kfw_level575 extends DropLevel {
  girl = node();
  bagSpriteFrame = shirts;
  /** Which shirt is worn at each place. */
  finshArr = [1, 0, 0, 1, 1, 0];
  /** The line is solved and goes. */
  isRuning = false;
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly recordFollows = false;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  override onLoad(): void {
    super.onLoad();
    this.bagArray.forEach((_, i) => {
      this.dress(i);
    });
  }

  private dress(i: number): void {
    this.relook(this.bagArray[i].child(0), this.bagSpriteFrame[this.finshArr[i]]);
  }

  protected override get blocked(): boolean {
    return this.isEnd || this.isRuning;
  }

  protected override released({ i, hits: [partner] }: Release): void {
    const worn = this.finshArr;
    if (partner !== undefined) {
      [worn[i], worn[partner]] = [worn[partner], worn[i]];
      this.dress(i);
      this.dress(partner);
      this.clickMusic();
    }
    this.jumpHome(i);
    if (worn[0] === worn[2] && worn[2] === worn[4]) this.clear();
  }

  private clear(): void {
    this.isRuning = true;
    this.sound(this.rightAudio);
    for (const one of this.bagArray) {
      one.run(sequence(...[150, 255, 150, 255, 0].map((opacity) => fadeTo(0.15, opacity))));
    }
    this.after(0.75, () => {
      this.girl.position = this.initPos[0].pos;
      this.autoSolve();
    });
  }

  protected override right(): void {
    common.addVibrate();
    this.tickBy(this.girl, 25, -150);
  }
}
