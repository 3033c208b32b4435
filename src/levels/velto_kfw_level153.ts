import { node, nodes, part } from '../engine/bindings.ts';
import type { Look } from '../engine/look/textures.ts';
import { Sprite } from '../engine/sprite.ts';
import { TogetherLevel } from './forms/fingers.ts';
import { flash, invite } from './forms/share.ts';

export class velto_kfw_level153 extends TogetherLevel {
  btnNode = nodes('btn');
  helpNode = part(Sprite, 'help1');
  successImage: Look = '';
  tipNode = node();

  protected override solve(): void {
    this.helpNode.look = this.successImage;
    for (const person of this.btnNode) person.opacity = 0;
    super.solve();
  }

  onInvite(): void {
    const failed = () => this.shared();
    if (this.only1) invite(this, () => this.shared(), { failed });
  }

  protected override shared(): void {
    flash(this.tipNode);
  }
}
