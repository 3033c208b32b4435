import { Component } from '../../engine/component.ts';

/** Only marks a node. */
export class velto_kfw_titleLv extends Component {}
