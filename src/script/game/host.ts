import { host } from '../../levels/forms/host.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { addVibrate } from '../common/device.ts';
import { QQPlayLookVideo, toQQPlayShare } from '../common/keys.ts';
import { state } from '../common/state.ts';
import { cst } from '../config/GameConst.ts';
import { toast } from '../ui/toast.ts';

const heard = (line: string, tell: () => void) => (): void => {
  console.log(line);
  if (fw.cls.lvIndex?.isPlaying) tell();
};
export const answeredWrong = heard('监听关卡内打叉', () => state.gameScene?.checkShowTipsGuidPanel());
export const answeredRight = heard('监听关卡内打勾', () => state.gameScene?.checkShowLevelStamp());

/** What the main game is to its levels. */
export function hostLevels(): void {
  const { sound } = host;
  Object.assign(host, {
    sound: (clip) => {
      if (state.isSoundOn === 1) sound(clip);
    },
    vibrate: addVibrate,
    toast,
    video: (done) => QQPlayLookVideo(cst.VideoADType.NORMAL, (watched) => done?.(watched === 1)),
    answerVideo: () => state.gameScene?.lookVideo(),
    share: toQQPlayShare,
    bottomButtons: (shown) => state.gameScene?.setBottomBtnVisible(shown),
    patience: () => state.tipBtnQuackTime,
    skip: null,
    right: answeredRight,
    wrong: answeredWrong,
  } satisfies typeof host);
}
