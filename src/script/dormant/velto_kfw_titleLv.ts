import { Component } from '../../engine/component.ts';

/** Empty, since no scene uses this component. */
export class velto_kfw_titleLv extends Component {}
