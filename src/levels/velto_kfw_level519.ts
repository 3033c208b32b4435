import { call, moveTo, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { MeetLevel } from './forms/carry.ts';

export class velto_kfw_level519 extends MeetLevel {
  protected override right(): void {
    const { x, y } = this.mountainNode;
    this.sunNode.run(
      sequence(
        spawn(moveTo(0.3, x, y), scaleTo(0.2, 0.4)),
        call(() => this.tickBy({ x, y }, 25, -160)),
      ),
    );
  }
}
