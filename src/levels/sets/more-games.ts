// A page that leads to another game.

import { node } from '../../engine/bindings.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { toOtherSmallGame } from '../../script/common/device.ts';
import { getAdsInfo } from '../../script/common/service.ts';
import type { PromotedGame } from '../../script/common/state.ts';
import { host } from '../forms/host.ts';
import { PageLevel } from './page.ts';

/** Recommends another game; who has looked at it may go on. */
export abstract class MoreGames extends PageLevel {
  okBtn = node('btn2');
  protected readonly shelf: string = 'LastSecondLevel';
  protected readonly counted: readonly [shown: string, pressed: string] = ['9teshuguanqia6', '9teshuguanqia7'];
  private game?: PromotedGame | null;

  override onLoad(): void {
    this.game = [getAdsInfo(this.shelf)].flat()[0];
    host.count(this.counted[0]);
  }

  onMoreGameBtn(): void {
    if (!this.only2) return;
    this.playBtnSound();
    this.okBtn.active = true;
    // Other channels have no way there.
    if (!fw.isWX) return;
    const { appId = '', image = '', path = '' } = this.game ?? {};
    toOtherSmallGame(appId, image, path);
    host.count(this.counted[1]);
  }
}
