import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { DisplayLevel } from '../common/levels.ts';

export enum Success {
  PLAYING,
  /** Answered rightly; the mark is still to be seen. */
  SOLVED,
  /** The panels have had their turn. */
  DONE,
}

/** How it stands with the level on the screen; the parts of its scene share it. */
export const play = {
  successState: Success.PLAYING,
  isKeyActioning: false,
  /** Display levels cleared in a row when it began, as the statistics count a player's standing. */
  standing: 0,

  get level(): DisplayLevel {
    return fw.cls.lvIndex.currentLevel;
  },

  /** The buttons around it do nothing while a solved level waits for its panels, or while a key flies. */
  get locked(): boolean {
    return play.successState === Success.SOLVED || play.isKeyActioning;
  },
};
