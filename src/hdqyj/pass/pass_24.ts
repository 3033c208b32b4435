import { node, part } from '../../engine/bindings.ts';
import { BoxCollider } from '../../engine/colliders.ts';
import { Puppet } from '../../engine/puppet.ts';
import { app } from '../app.ts';
import { BasePass } from '../BasePass.ts';
import { falls } from '../falls.ts';
import { to } from '../moves.ts';
import { organ_1 } from '../organ_1.ts';
import { pageFun } from '../pageFun.ts';
import { pool } from '../pool.ts';
import type { Report } from '../SeaLevel.ts';

const START = { x: -208, y: -205 };
const FOOD = { x: 153, y: -200 };

export class pass_24 extends BasePass {
  pin1 = part(organ_1);
  pin2 = part(organ_1);
  lava = part(pool);
  stream = part(falls);
  blade = part(Puppet);
  edge = part(BoxCollider, 'knife');
  groove = node();
  steam = node();

  protected override begin(): void {
    pageFun.addFoodBlink(this.food);
    this.makeMermaid(START.x, START.y, -1).controlEatEffect = true;
    this.setUpOrgans([
      { name: 'pin1', trigger: [{ type: 'greater', num: 170, disposable: true, callback: () => this.swim() }] },
      { name: 'pin2', trigger: [{ type: 'greater', num: 75, disposable: true, callback: () => this.melt() }] },
    ]);
    this.startWatchWholeScene({ x: 0, y: 0 }, { x: 0, y: 0 });
  }

  override callback({ type }: Report): void {
    if (type === 'IAteTheFood') this.WinFunc();
    else if (type === 'knife') this.loseOnce('die', 0);
  }

  private swim(): void {
    this.pin1.stop = true;
    this.player.js.run();
    app.scene(to(FOOD, 0.8), false, this.player.node);
  }

  private melt(): void {
    this.pin2.stop = true;
    app.sound('yeti');
    this.edge.enabled = false;
    this.stream.openAm(0.6);
    this.lava.sinkTo(0, 0.8);
    this.wait(0.8, () => {
      app.sound('zhengqi');
      this.steam.active = true;
      this.blade.play('rongjie');
    });
    this.wait(1.3, () => {
      this.blade.play('zhazi');
      this.groove.active = false;
    });
  }
}
