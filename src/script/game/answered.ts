import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { state } from '../common/state.ts';

const heard = (line: string, tell: () => void) => (): void => {
  console.log(line);
  if (fw.cls.lvIndex?.isPlaying) tell();
};
export const answeredWrong = heard('监听关卡内打叉', () => state.gameScene?.checkShowTipsGuidPanel());
export const answeredRight = heard('监听关卡内打勾', () => state.gameScene?.checkShowLevelStamp());
