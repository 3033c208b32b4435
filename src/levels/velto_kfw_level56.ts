import { moveBy } from '../engine/actions.ts';
import { nodes } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

/** Shaken dizzy, they see stars. */
export class velto_kfw_level56 extends PostureLevel {
  gesture = 'SHAKE' as const;
  protected override seconds = 0.2;
  dizzyNode = nodes('dizzy');
  starNode = nodes('stars');

  override playRightAction(): void {
    super.playRightAction();
    for (const dizzy of this.dizzyNode) dizzy.active = true;
    for (const stars of this.starNode) stars.run(moveBy(0.2, 0, 20));
  }
}
