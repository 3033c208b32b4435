import { Component } from '../../engine/component.ts';

/** Base class of the components that handle the interface around the level. */
export abstract class LevelController extends Component {
  /** Called each time a level starts loading. */
  onLevelStart(): void {}
}
