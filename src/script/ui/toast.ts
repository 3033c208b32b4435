import { state } from '../common/state.ts';

/** A few words over everything, for a moment. */
export const toast = (text: string): void => state.sceneMgr?.showTipsUI(text);
