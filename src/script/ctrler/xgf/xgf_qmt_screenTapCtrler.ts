import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { Recorder } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';

/** Films each level where the channel can, so that the player may share it. */
export class screenTapCtrler implements Omit<Recorder, 'worthSharing'> {
  private readonly item = fw.sdk.channelCtrler?.recorder;

  start(): void {
    this.item?.start();
  }

  stop(): void {
    this.item?.stop();
  }

  share(done: (shared: 1) => void): void {
    this.item?.share(done);
  }

  /** Whether there is a film to share that earns a key. */
  checkReaward(): boolean {
    return this.item?.worthSharing ?? false;
  }
}
