import * as device from './common/device.ts';
import { createResult } from './common/solver.ts';
import { state } from './common/state.ts';
import * as video from './common/video.ts';

/** The main game's shared state and operations. */
export const common = Object.assign(state, { ...device, ...video, createResult });
