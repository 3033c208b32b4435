import { later } from '../../engine/clock.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { state } from '../common/state.ts';
import { play } from '../game/play.ts';
import { tellWeChat } from '../game/statistics.ts';
import { levelId, unlockHelp } from '../ui/panel/words.ts';
import { buttonSound } from '../ui/sound.ts';
import { toast } from '../ui/toast.ts';
import { createVideo, loadVideo, shareToGroup, type Viewer } from './common.ts';

const REST = 500;

/** Gives the answer for a video ad on WeChat, or for a share if there is no video. */
export class AnswerVideo implements Viewer {
  private isAsking = false;
  private id = 0;

  onLookVideoAnswerBtn(): void {
    if (play.locked || !fw.isWX || this.isAsking) return;
    tellWeChat('weidu', { gamelookvideoanswer: '1' });
    tellWeChat('2guanqia', { '2guanqia6': 'true' });
    buttonSound();
    this.isAsking = true;
    this.id = levelId();
    createVideo(this);
    loadVideo(() => shareToGroup(undefined, () => this.rest()));
    tellWeChat('weidu', { watchvideos: 'lookvideoanswer' });
    tellWeChat('weidu', { watchvideos: 'all' });
  }

  afterLookVideo(result: 0 | 1): void {
    if (result === 0) {
      unlockHelp(2, this.id);
      if (this.id === levelId()) {
        state.tipUIOpenType = 1;
        state.gameScene?.openTipUI();
      }
      tellWeChat('weidu', { gamelookvideoanswer: '2' });
    } else toast('看完广告短片，才能赢答案');
    this.rest();
  }

  private rest(): void {
    later(REST, () => {
      this.isAsking = false;
    });
  }
}
