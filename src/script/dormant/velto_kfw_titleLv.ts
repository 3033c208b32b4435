import { Component } from '../../engine/component.ts';

/** Placeholder. No scene uses this component. */
export class velto_kfw_titleLv extends Component {}
