import { createResult, solveLevel } from '../levels/forms/solver.ts';
import { checkIfCanSignIn, checkWeeHours, getCurrentTitle } from './common/days.ts';
import * as device from './common/device.ts';
import { getLvForeshow } from './common/foreshow.ts';
import { gotoNewGame1, gotoNewGame2 } from './common/games.ts';
import { jumpTo } from './common/jump.ts';
import { QQPlayLookVideo, setKeyCount, toQQPlayShare } from './common/keys.ts';
import { getCurrentLv, getLevelState, saveLevelInfo, setLevelMap } from './common/progress.ts';
import { getShareInfo, httpRequest, sendStatistics } from './common/service.ts';
import { getConditionByTag, getConditionByTag2, isAuditingOrIp, state } from './common/state.ts';
import { subEvent, subEventKS } from './common/statistics.ts';
import { growthLineCommon } from './velto_kfw_growthLineCommon.ts';

/** Global variable `common`, only for the browser console, native apps and tests. */
export const common = Object.assign(state, {
  gotoNewGame1,
  gotoNewGame2,

  setLevelMap,
  getLevelState,
  getCurrentLv,
  saveLevelInfo,
  createResult,

  setKeyCount,
  QQPlayLookVideo,
  toQQPlayShare,
  getShareInfo,
  ...device,
  myRandom: device.randomInt,

  growthLineCommon,
  getCurrentTitle,
  getLvForeshow,
  checkIfCanSignIn,
  checkWeeHours,

  getConditionByTag,
  getConditionByTag2,
  isAuditingOrIp,
  httpRequest,
  subEvent,
  new_user_Day_statistic: subEvent,
  subEventKS,
  sendStatistics,
});

Object.assign(globalThis, { common });
if (import.meta.env.DEV) Object.assign(globalThis, { jumpLevel: jumpTo, solveLevel });
