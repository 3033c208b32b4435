import { nodes } from '../engine/bindings.ts';
import { TogetherLevel } from './forms/fingers.ts';
import { invite } from './forms/share.ts';

export class velto_kfw_level152 extends TogetherLevel {
  btnNode = nodes('money');

  onInvite(): void {
    if (this.only1) invite(this, () => this.shared());
  }
}
