import { bus } from '../../../engine/events.ts';
import { fw } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { Recorder } from '../../../packages/fw-hvq/FrameWork/fw_hvq_framework/sdk/controllers.ts';
import { cst } from '../../config/GameConst.ts';

const log = (name: string, ...what: unknown[]) => console.log(`[screenTapCtrler][${name}]`, ...what);

/** Records the screen during levels, so that players can share the video. */
export class screenTapCtrler implements Omit<Recorder, 'worthSharing'> {
  private readonly item = fw.sdk.channelCtrler?.recorder;

  constructor() {
    log('init', fw.isZJTD);
    bus.on(cst.CommonEvent.UISHOW, this.on_UISHOW_ev, this);
    bus.on(cst.CommonEvent.UIHIDE, this.on_UIHIDE_ev, this);
  }

  start(): void {
    log('start');
    this.item?.start();
  }

  stop(): void {
    log('stop');
    this.item?.stop();
  }

  share(done: (shared: 1) => void): void {
    log('share', done);
    this.item?.share(done);
  }

  clip(before: number, after: number): void {
    log('clip', before, after);
    this.item?.clip(before, after);
  }

  show(): void {
    log('show');
  }
  hide(): void {
    log('hide');
  }
  on_UISHOW_ev(): void {
    this.show();
  }
  on_UIHIDE_ev(): void {
    this.hide();
  }

  /** True if sharing the recording earns a key. */
  checkReaward(): boolean {
    log('checkReaward');
    return this.item?.worthSharing ?? false;
  }
}
