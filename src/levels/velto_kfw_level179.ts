import { node } from '../engine/bindings.ts';
import { fw } from '../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { PromotedGame } from '../script/common/state.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { GREEN, hidden, key, level, tap, thing, YELLOW } from './forms/scene.ts';
import { countSpecial } from './forms/share.ts';
import { PageLevel } from './sets/page.ts';

/** Recommends another game; who has looked at it may go on. */
export class velto_kfw_level179 extends PageLevel {
  okBtn = node('btn2');
  protected readonly shelf: string = 'LastSecondLevel';
  protected readonly counted: readonly [shown: string, pressed: string] = ['9teshuguanqia6', '9teshuguanqia7'];
  private game?: PromotedGame | null;

  override onLoad(): void {
    this.game = [common.getAdsInfo(this.shelf)].flat()[0];
    countSpecial(this.counted[0]);
  }

  onMoreGameBtn(): void {
    if (!this.only2) return;
    this.playBtnSound();
    this.okBtn.active = true;
    // Other channels have no way there.
    if (!fw.isWX) return;
    const { appId = '', image = '', path = '' } = this.game ?? {};
    common.toOtherSmallGame(appId, image, path);
    countSpecial(this.counted[1]);
  }
}

export default level(
  velto_kfw_level179,
  {
    ask: '谢谢你一路玩到这里！\n还有更烧脑的，敢不敢看一眼？',
    hint: '来都来了，点一下呗。',
    answer: '点“更烧脑的游戏”，再点“确定”就过关。',
    praise: '脑子：你问过我的意见吗？',
  },
  [
    thing('brain', [0, 130], 'brain', 280),
    thing('fire', [130, 10], 'fire', 140),
    key('btn1', [0, -170], '更烧脑的游戏', tap('onMoreGameBtn'), [400, 120], YELLOW),
    hidden(key('btn2', [0, -330], '确定', tap('playRightAction'), [260, 110], GREEN)),
  ],
);
