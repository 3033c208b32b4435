import { call, moveTo, sequence } from '../engine/actions.ts';
import { node, nodes } from '../engine/bindings.ts';
import { DragLevel, lies } from './forms/drag.ts';

/** The word for the photo belongs into the frame; the photo itself slides home again. */
export class velto_kfw_level16 extends DragLevel {
  photoNode = nodes('photo');
  photoFrameNode = node();
  posNode = node();
  protected override readonly period = 1;

  protected right(): boolean {
    return lies(this.photoNode[0], this.photoFrameNode, [-200, 186], [-150, 150]);
  }

  protected override look(): void {
    super.look();
    const inFrame = lies(this.photoNode[1], this.photoFrameNode, [-395, 381], [-255, 225]);
    if (this.free && !this.held && inFrame) this.miss();
  }

  override init(): void {
    const { x, y } = this.posNode;
    this.photoNode[1].run(
      sequence(
        moveTo(0.5, x, y),
        call(() => super.init()),
      ),
    );
  }
}
