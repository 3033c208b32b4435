import { createResult, solveLevel } from '../levels/forms/solver.ts';
import * as days from './common/days.ts';
import * as device from './common/device.ts';
import * as foreshow from './common/foreshow.ts';
import * as games from './common/games.ts';
import { jumpTo } from './common/jump.ts';
import * as keys from './common/keys.ts';
import * as maps from './common/maps.ts';
import * as progress from './common/progress.ts';
import * as service from './common/service.ts';
import { getConditionByTag, getConditionByTag2, isAuditingOrIp, state } from './common/state.ts';
import * as statistics from './common/statistics.ts';
import { growthLineCommon } from './velto_kfw_growthLineCommon.ts';

if (import.meta.env.DEV) Object.assign(globalThis, { jumpLevel: jumpTo, solveLevel });

/** The main game's shared state and operations. */
export const common = Object.assign(state, {
  ...days,
  ...device,
  ...foreshow,
  ...games,
  ...keys,
  ...maps,
  ...progress,
  ...service,
  ...statistics,
  createResult,
  getConditionByTag,
  getConditionByTag2,
  isAuditingOrIp,
  growthLineCommon,
});
