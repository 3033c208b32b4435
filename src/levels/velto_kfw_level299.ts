import { call, delay, moveTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { AutoLevel } from './forms/auto.ts';
import { carry, meets, onScreen } from './forms/carry.ts';

export class velto_kfw_level299 extends AutoLevel {
  sunNode = node('bottle');
  mountainNode = node('man');

  override onLoad(): void {
    super.onLoad();
    carry(this, this.sunNode, {
      step: onScreen,
      moved: () => {
        this.isFinsh = meets(this.sunNode, this.mountainNode);
        return this.isFinsh;
      },
      lifted: (tap) => {
        if (this.isFinsh) this.autoSolve();
        else if (tap) this.onBtn({ target: this.sunNode }, 2);
      },
    });
  }

  protected override right(): void {
    const { x, y } = this.mountainNode;
    this.sunNode.run(
      sequence(
        moveTo(0.3, x, y),
        delay(0.2),
        call(() => {
          this.tickBy(this.mountainNode, 25, -50);
          common.addVibrate();
        }),
      ),
    );
  }
}
