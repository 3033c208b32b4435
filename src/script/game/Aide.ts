import { Component } from '../../engine/component.ts';

/** Has its own share of what lies around the level. */
export abstract class Aide extends Component {
  /** Called each time a level is asked for. */
  begin(): void {}
}
