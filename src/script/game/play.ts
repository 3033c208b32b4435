import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { DisplayLevel } from '../common/levels.ts';

export enum SuccessState {
  PLAYING,
  /** The level is solved, but no panel has opened yet. */
  SOLVED,
  DONE,
}

/** State of the current level, shared by the components around it. */
export const play = {
  successState: SuccessState.PLAYING,
  isKeyActioning: false,
  /** For the analytics: the highest level that the player had passed when this level started. */
  clearedAtStart: 0,

  get level(): DisplayLevel {
    return fw.cls.lvIndex.currentLevel;
  },

  /** True while the buttons around the level are blocked. */
  get locked(): boolean {
    return play.successState === SuccessState.SOLVED || play.isKeyActioning;
  },
};
