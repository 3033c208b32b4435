import { node } from '../engine/bindings.ts';
import { worldBox } from '../engine/boxes.ts';
import { TouchLevel } from './forms/touch.ts';

export class velto_kfw_level254 extends TouchLevel {
  actionNodeTv = node('tv');
  actionNodBtn = node('actionNodeBtn');
  actionNodeLine = node('line');
  actionNodeHold = node('socket');
  greenBtn = node('greenPoint');
  closeTV = node();
  scissors = node();
  actionNodeScissors = node('blades');
  protected override readonly pause = 2;
  protected override readonly crossRides = false;

  override onLoad(): void {
    const { x, y } = this.scissors;
    const leaking = [this.actionNodeHold, this.actionNodeLine, this.actionNodeTv];
    this.actionNodBtn.on('touch-end', () => {
      if (!this.only1) return;
      this.greenBtn.active = false;
      this.closeTV.active = true;
      this.playRightAction();
    });
    this.decoys(...leaking);
    this.follow(this.scissors, {
      dropped: (path) => {
        const blades = worldBox(this.actionNodeScissors);
        const cut = path < 10 ? this.scissors : leaking.find((part) => worldBox(part).touches(blades));
        if (cut) this.onBtn(cut);
        this.scissors.position = { x, y };
      },
    });
  }
}
