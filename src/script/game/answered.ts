import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { state } from '../common/state.ts';

const whilePlaying = (line: string, notify: () => void) => (): void => {
  console.log(line);
  if (fw.cls.lvIndex?.isPlaying) notify();
};
export const onWrongAnswer = whilePlaying('监听关卡内打叉', () => state.gameScene?.checkShowTipsGuidPanel());
export const onRightAnswer = whilePlaying('监听关卡内打勾', () => state.gameScene?.checkShowLevelStamp());
