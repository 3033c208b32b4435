import { moveTo, sequence } from '../../engine/actions.ts';
import { node, part } from '../../engine/bindings.ts';
import { app } from '../app.ts';
import { cascade } from '../cascade.ts';
import { GameFun } from '../GameFun.ts';
import { pulled } from '../Organ.ts';
import { organ_1 } from '../organ_1.ts';
import { type Report, SeaLevel } from '../SeaLevel.ts';

export class pass_1 extends SeaLevel {
  shui = part(cascade);
  chukou = node();
  override shouzhi = node();
  jg1 = part(organ_1);
  private leaving = false;

  override onLoad(): void {
    super.onLoad();
    if (!this.isWon) this.showPull(this.shouzhi, this.jg1);
  }

  protected override begin(): void {
    this.setUpOrgans([
      { name: 'jg1', trigger: [pulled(180)] },
      { name: 'jg2', trigger: [pulled(185)] },
    ]);
    const { food, chukou } = this;
    this.makeMermaid(10, -110);
    GameFun.rookieNuide({ food, chukou, player: this.player.node, initP: { x: 0, y: 0 } });
  }

  override callback({ type }: Report): void {
    if (type === 'jg1-0') this.dropFood();
    else if (type === 'jg2-0') this.leave();
    else if (type === 'IAteTheFood' && this.leaving) this.leave();
  }

  private dropFood(): void {
    app.action(moveTo(0.5, 0, -80), false, this.food);
    this.shui.open(0);
    app.sound('shuiliu');
  }

  private leave(): void {
    if (!this.leaving) this.shui.open(1);
    this.leaving = true;
    const { node: mermaid, js } = this.player;
    js.run();
    const out = sequence(moveTo(1, 0, -270), moveTo(1, -330, -270));
    app.action(out, () => (this.is_full ? this.win() : this.lose('die')), mermaid);
  }
}
