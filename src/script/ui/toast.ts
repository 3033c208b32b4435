import { state } from '../common/state.ts';

export const toast = (text: string): void => state.sceneMgr?.showTipsUI(text);
