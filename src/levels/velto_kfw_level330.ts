import { fadeOut } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { comeApart } from './forms/fingers.ts';
import { velto_kfw_level329 } from './velto_kfw_level329.ts';

export class velto_kfw_level330 extends velto_kfw_level329 {
  override bookSItem1 = node('cloud');
  rainNode = node();
  xiangzi = node('sun');

  override openAnim(): void {
    this.xiangzi.active = true;
    this.rainNode.run(fadeOut(0.3));
    comeApart(this.bookSItem1, this.bookSItem2, 250, () => this.playRightAction(this.node, { x: 200, y: -30 }));
  }
}
