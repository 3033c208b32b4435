import { scenes } from '../engine/scenes.ts';
import { state } from './common/state.ts';

/** Where the first scene leads on to. */
export enum Route {
  START,
  CHOSEN_LEVEL,
  /** Never written, but known. */
  LEVELS,
  BACK_TO_LEVELS,
  PLAY,
  HOME,
}

/** Leaves by way of the first scene. */
export function leaveFor(route: Route): void {
  state.previousSceneIndex = route;
  scenes.load('cogito_splash');
}
